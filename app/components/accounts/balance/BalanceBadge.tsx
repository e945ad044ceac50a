import { Chip } from '~/component-library';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import { describeBalanceChange } from '~/models/accounts/describeBalanceChange';

interface Props {
  /** In cents. */
  displayedBalance: number | null | undefined;
  customType?: string | null | undefined;
  /** The entries of the chosen range, oldest first. */
  balanceHistory: readonly BalanceEntry[];
  touchedBalanceHistory: BalanceEntry | null;
  isManual: boolean;
  isSmartSavings?: boolean | undefined;
}

/** How the balance has changed over the chosen range. */
export function BalanceBadge({ touchedBalanceHistory, isSmartSavings = false, ...history }: Props) {
  const { label, icon } = describeBalanceChange({
    ...history,
    touchedEntry: touchedBalanceHistory,
    isSmartSavings,
  });
  return <Chip mh={2} alignSelf="center" variant="secondary" label={label} iconLeft={icon} />;
}
