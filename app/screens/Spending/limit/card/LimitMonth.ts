/*
 * Describes a month's spending projection without its chart data, plus whether it is the current
 * month.
 */
import type { SpendLimitProjection } from '~/components/spending/useSpendLimitProjection';

export type LimitMonth = Omit<SpendLimitProjection, 'chartData'> & { isCurrentMonth: boolean };
