import { Chip } from '~/component-library';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import { describeBalanceChange } from '~/models/accounts/describeBalanceChange';

interface Props {
  /** Today's balance, in cents. */
  displayedBalance: number | null | undefined;
  customType?: string | null | undefined;
  /** The balances in the chart's time range, oldest first. */
  balanceHistory: readonly BalanceEntry[];
  touchedBalanceHistory: BalanceEntry | null;
  isManual: boolean;
  isSmartSavings?: boolean | undefined;
}

/**
 * Shows how the balance has changed in the chart's time range, or the day that the user touches in
 * the chart.
 */
export function BalanceBadge({ touchedBalanceHistory, isSmartSavings = false, ...history }: Props) {
  const { label, icon } = describeBalanceChange({
    ...history,
    touchedEntry: touchedBalanceHistory,
    isSmartSavings,
  });
  return <Chip mh={2} alignSelf="center" variant="secondary" label={label} iconLeft={icon} />;
}
