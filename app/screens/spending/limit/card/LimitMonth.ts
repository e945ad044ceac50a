import type { SpendLimitProjection } from '~/components/spending/useSpendLimitProjection';

export type LimitMonth = Omit<SpendLimitProjection, 'chartData'> & {
  isCurrentMonth: boolean;
  /** A budget holds now, in whatever month the user looks: no limit can be set beside it. */
  isBudgetNow: boolean;
};
