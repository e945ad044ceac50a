import { formatDate } from '~/utilities/dates/formatDate';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { BalanceEntry } from './BalanceEntry';
import { getArrow } from './getArrow';

interface Options {
  /** In cents. */
  displayedBalance: number | null | undefined;
  customType?: string | null | undefined;
  /** The balances in the chart’s time range, oldest first. */
  balanceHistory: readonly BalanceEntry[];
  touchedEntry: BalanceEntry | null;
  isManual: boolean;
  /** Adds “saved” to the label, as in “$50 saved since March 1, 2024”. */
  isSmartSavings: boolean;
}

interface BalanceChange {
  label: string;
  icon?: ReturnType<typeof getArrow>;
}

const describeDay = ({ date }: BalanceEntry) => formatDate(date, 'MMMM d, yyyy');

/**
 * Returns the change in cents, and a text for it (`amount`), such as `$50`. For investments, the
 * text is a percentage.
 */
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
  // If an investment has no positive balance in the time range, its change is returned in dollars,
  // too. A percentage can only be calculated from a positive balance.
  const change = balance - first.balanceCents;
  return { change, amount: formatWholeAmount(Math.abs(change)) };
}

/**
 * Returns the label below a balance: its change over the time range, or the day that the user
 * touches in the chart.
 */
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
