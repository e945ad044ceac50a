export const COLORS = {
  earned: 'qz-color-data-primary',
  spent: 'qz-color-data-secondary',
  savedPositive: 'qz-color-data-tertiary',
  savedNegative: 'qz-color-fill-semantic-metricWarning',
} as const;

export type SavedSign = 'positive' | 'negativeSmall' | 'negativeLarge';

export interface SummaryBar {
  category: 'Earned' | 'Spent' | 'Saved';
  amount: number;
  fill: (typeof COLORS)[keyof typeof COLORS];
  /**
   * The value at which the bar ends, if not `amount`. A large deficit gets only a small triangle,
   * because a full bar would leave no room for the others.
   */
  barExtent?: number;
  isLargeNegative?: boolean;
}

export function getSummaryChartData({ earned, spent }: { earned: number; spent: number }) {
  const saved = earned - spent;
  const isLargeNegative = saved < 0 && -saved > 0.25 * spent;
  const highest = Math.max(earned, spent, saved);
  const chartData: SummaryBar[] = [
    { category: 'Earned', amount: earned, fill: COLORS.earned },
    { category: 'Spent', amount: spent, fill: COLORS.spent },
    {
      category: 'Saved',
      amount: saved,
      fill: saved < 0 ? COLORS.savedNegative : COLORS.savedPositive,
      isLargeNegative,
      ...(isLargeNegative && { barExtent: 0 }),
    },
  ];
  const deficit: SavedSign = isLargeNegative ? 'negativeLarge' : 'negativeSmall';
  return {
    chartData,
    tickValues: [0, Math.floor(highest / 2), highest],
    savedSign: saved < 0 ? deficit : ('positive' as SavedSign),
  };
}
