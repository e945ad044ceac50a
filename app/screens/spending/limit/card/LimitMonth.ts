import type { SpendLimitProjection } from '~/components/spending/useSpendLimitProjection';

export type LimitMonth = Omit<SpendLimitProjection, 'chartData'> & {
  isCurrentMonth: boolean;
  /**
   * Whether the user has a budget today, even if an earlier month is shown. If so, they cannot set
   * a limit.
   */
  isBudgetNow: boolean;
};
