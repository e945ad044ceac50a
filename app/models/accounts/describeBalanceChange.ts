import { formatDate } from '~/utilities/dates/formatDate';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { BalanceEntry } from './BalanceEntry';
import { getArrow } from './getArrow';

interface Options {
  /** In cents. */
  displayedBalance: number | null | undefined;
  customType?: string | null | undefined;
  /** The entries of the range, oldest first. */
  balanceHistory: readonly BalanceEntry[];
  touchedEntry: BalanceEntry | null;
  isManual: boolean;
  /** Says that the money was saved. */
  isSmartSavings: boolean;
}

interface BalanceChange {
  label: string;
  icon?: ReturnType<typeof getArrow>;
}

const describeDay = ({ date }: BalanceEntry) => formatDate(date, 'MMMM d, yyyy');

/** Investments grow in percent, everything else in dollars. */
function measure(
  balance: number,
  first: BalanceEntry,
  { customType, balanceHistory }: Options,
): { change: number; amount: string } {
  const base =
    customType === 'investment' && balanceHistory.find(({ balanceCents }) => balanceCents > 0);
  if (base) {
    const change = balance - base.balanceCents;
    const percent = Math.round((Math.abs(change) / base.balanceCents) * 100);
    return { change, amount: `${percent}%` };
  }
  // There is no percentage of nothing, so the dollars speak for an account that was empty.
  const change = balance - first.balanceCents;
  return { change, amount: formatWholeAmount(Math.abs(change)) };
}

/** How the balance has changed over the range, or which day the user looks at. */
export function describeBalanceChange(options: Options): BalanceChange {
  const { displayedBalance, balanceHistory, touchedEntry, isManual, isSmartSavings } = options;
  if (touchedEntry) {
    return { label: `${isSmartSavings ? 'saved ' : ''}as of ${describeDay(touchedEntry)}` };
  }
  const [first] = balanceHistory;
  if (!first && !isManual) return { label: 'No data for this range' };
  if (
    !first ||
    balanceHistory.length === 1 ||
    displayedBalance == null ||
    first.balanceCents === displayedBalance
  ) {
    return { label: 'No Change' };
  }
  const { change, amount } = measure(displayedBalance, first, options);
  return {
    label: `${amount} ${isSmartSavings ? 'saved ' : ''}since ${describeDay(first)}`,
    icon: getArrow(change > 0 ? 'up' : 'down'),
  };
}
