/*
 * Turns one month's savings and savings target into the values, colors and labels of a small bar
 * chart. `getSavingsTileChartProps` derives the two flags, for a zero target and for the sign of
 * the savings, and passes them to the helpers. The flags select entries in the color tables, and
 * the zero-target flag also decides where the line and the ticks go.
 */
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';

export const CURRENT_MONTH_OPACITY = 0.25;
export const PAST_MONTH_OPACITY = 1;

const AXIS = {
  TARGET_IS_ZERO_COLOR: 'qz-color-border-bold',
  TARGET_IS_NOT_ZERO_COLOR: 'qz-color-border-default',
} as const;

const LINE = {
  TARGET_IS_ZERO_COLOR: 'qz-color-border-default',
  TARGET_IS_NOT_ZERO_COLOR: 'qz-color-fill-bold',
} as const;

const BAR_FILL = {
  CURRENT_MONTH_POSITIVE_COLOR: 'qz-color-data-secondary-areafill',
  CURRENT_MONTH_NEGATIVE_COLOR: 'qz-color-fill-semantic-metricWarning-subtle',
  PAST_MONTH_POSITIVE_COLOR: 'qz-color-data-tertiary',
  PAST_MONTH_NEGATIVE_COLOR: 'qz-color-fill-semantic-metricWarning',
} as const;

const BAR_STROKE = {
  CURRENT_MONTH_POSITIVE_COLOR: 'qz-color-data-primary',
  CURRENT_MONTH_NEGATIVE_COLOR: 'qz-color-border-semantic-metricWarning',
  PAST_MONTH_POSITIVE_COLOR: 'qz-color-data-tertiary',
  PAST_MONTH_NEGATIVE_COLOR: 'qz-color-border-semantic-metricWarning',
} as const;

interface Savings {
  savings: number;
  savingsTarget: number;
}

/**
 * `isZeroTarget` must agree with `savingsTarget === 0`. The helpers rely on it and do not compare
 * again.
 */
type Ticked = Savings & { isZeroTarget: boolean };

interface Bar {
  isPositiveProjectedSavings: boolean;
  isCurrentMonth: boolean;
}

const targetKey = (isZeroTarget: boolean) =>
  isZeroTarget ? 'TARGET_IS_ZERO_COLOR' : 'TARGET_IS_NOT_ZERO_COLOR';

/**
 * `as const` keeps the exact key names in the type, so the compiler notices if a color table lacks
 * one of the four combinations.
 */
const barKey = ({ isCurrentMonth, isPositiveProjectedSavings: isPositive }: Bar) =>
  `${isCurrentMonth ? 'CURRENT' : 'PAST'}_MONTH_${isPositive ? 'POSITIVE' : 'NEGATIVE'}_COLOR` as const;

export const getSavingsTargetChartAxisColor = (isZeroTarget: boolean) =>
  AXIS[targetKey(isZeroTarget)];
export const getSavingsTargetChartLineColor = (isZeroTarget: boolean) =>
  LINE[targetKey(isZeroTarget)];
export const getSavingsTargetChartBarColor = (bar: Bar) => BAR_FILL[barKey(bar)];
export const getSavingsTargetChartBarStroke = (bar: Bar) => BAR_STROKE[barKey(bar)];

export const getSavingsTargetChartBarOpacity = (isCurrentMonth: boolean): number =>
  isCurrentMonth ? CURRENT_MONTH_OPACITY : PAST_MONTH_OPACITY;

/**
 * Without a target, the line moves to the end of the bar, so the second tick labels the savings
 * instead of repeating 0.
 */
export const getSavingsTargetChartLineValue = ({ isZeroTarget, savings, savingsTarget }: Ticked) =>
  isZeroTarget ? savings : savingsTarget;

/**
 * Including 0 here and in the minimum keeps the zero axis inside the range, even if both figures
 * have the same sign.
 */
export const getSavingsTargetChartMax = ({ savings, savingsTarget }: Savings): number =>
  Math.max(savingsTarget, savings, 0);

export const getSavingsTargetChartMin = ({ savings, savingsTarget }: Savings): number =>
  Math.min(savingsTarget, savings, 0);

export const getSavingsTargetChartRange = (figures: Savings): [number, number] => [
  getSavingsTargetChartMin(figures),
  getSavingsTargetChartMax(figures),
];

/** Whether the label of 0 would overlap the label of the savings target. */
export function getShouldHideZeroLabel(figures: Ticked): boolean {
  // The span is 0 only if both figures are 0, and `|| 1` then avoids dividing by it. For savings
  // of 3000 and a target of 200, the span is 3000 and the share about 0.07, so the label of 0 is
  // hidden. With savings of 1000, the share is 0.2 and both labels stay.
  const span = getSavingsTargetChartMax(figures) - getSavingsTargetChartMin(figures) || 1;
  return !figures.isZeroTarget && Math.abs(figures.savingsTarget / span) < 0.1;
}

export function getSavingsTargetChartTickValues(figures: Ticked): number[] {
  const line = getSavingsTargetChartLineValue(figures);
  return getShouldHideZeroLabel(figures) ? [line] : [0, line];
}

/**
 * Built from the tick values themselves, so labels and ticks match in number and order.
 */
export const getSavingsTargetChartTickFormat = (figures: Ticked): string[] =>
  getSavingsTargetChartTickValues(figures).map(formatScaledAmount);

export function getSavingsTileChartProps({
  isCurrentMonth,
  ...figures
}: Savings & { isCurrentMonth: boolean }) {
  const isZeroTarget = figures.savingsTarget === 0;
  const ticked = { ...figures, isZeroTarget };
  // Savings of exactly 0 count as positive.
  const bar = { isPositiveProjectedSavings: figures.savings >= 0, isCurrentMonth };
  return {
    lineValue: getSavingsTargetChartLineValue(ticked),
    barValue: figures.savings,
    zeroAxisColor: getSavingsTargetChartAxisColor(isZeroTarget),
    lineColor: getSavingsTargetChartLineColor(isZeroTarget),
    barColor: getSavingsTargetChartBarColor(bar),
    barStroke: getSavingsTargetChartBarStroke(bar),
    barFillOpacity: getSavingsTargetChartBarOpacity(isCurrentMonth),
    range: getSavingsTargetChartRange(figures),
    tickValues: getSavingsTargetChartTickValues(ticked),
    tickFormat: getSavingsTargetChartTickFormat(ticked),
  };
}

export type SavingsChartProps = ReturnType<typeof getSavingsTileChartProps>;
