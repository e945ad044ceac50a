export interface DataPoint {
  /** The day of the month. Labels and markers can be next to a day, for example at `31.5`. */
  x: number;
  /** In cents. */
  y: number;
}

/**
 * Amounts below the first number are rounded down to a multiple of the second. Both are in dollars.
 */
const STEPS: [below: number, step: number][] = [
  [10, 1],
  [100, 10],
  [100_000, 100],
];

const toWholeDollars = (cents: number) => Math.floor(Math.abs(cents) / 100);
const getStep = (dollars: number) => STEPS.find(([below]) => dollars < below)?.[1] ?? 10_000;
const roundToValue = (value: number, step: number) => Math.floor(value / step) * step;

export function getYAxisRoundedValue(cents: number): number {
  const dollars = toWholeDollars(cents);
  return roundToValue(dollars, getStep(dollars)) * 100;
}

/** Returns a round amount for the top of the axis, which is never below the largest amount. */
export function getMaxAmountInCents(amounts: readonly number[], scaleFactor: number): number {
  const largest = Math.max(0, ...amounts);
  const withRoom = largest * scaleFactor;
  const rounded = getYAxisRoundedValue(withRoom);
  return rounded < largest ? rounded + getStep(toWholeDollars(withRoom)) * 100 : rounded;
}

export function currencyLabelFormatter(cents: number): string {
  const dollars = Math.floor(cents / 100);
  if (dollars < 100) return `$${dollars}`;
  if (dollars < 1000) return `$${roundToValue(dollars, 10)}`;
  return `$${(dollars / 1000).toFixed(1)}k`;
}

/** The space to the right of the last day, in days. It contains the labels with the amounts. */
const ROOM_FOR_LABELS = 2.5;

export const getAxisDimensions = (size: { maxAmountCents: number; daysInMonth: number }) => ({
  yAxisStartAndEnd: [0, size.maxAmountCents] as const,
  xAxisStartAndEnd: [1, size.daysInMonth + ROOM_FOR_LABELS] as const,
});

export const getYAxisLabels = ({ maxValueInCents }: { maxValueInCents: number }) => ({
  bottomLabelText: currencyLabelFormatter(0),
  middleLabelText: currencyLabelFormatter(getYAxisRoundedValue(Math.floor(maxValueInCents / 2))),
  topLabelText: currencyLabelFormatter(getYAxisRoundedValue(maxValueInCents)),
});

export function getYLabelDataPoints({
  maxXAxisValue,
  maxValueInCents,
  xAxisOffset = 0.5,
}: {
  maxXAxisValue: number;
  maxValueInCents: number;
  xAxisOffset?: number;
}) {
  const at = (y: number): DataPoint => ({ x: maxXAxisValue + xAxisOffset, y });
  return {
    bottomLabelDataPoint: at(0),
    middleLabelDataPoint: at(Math.floor(maxValueInCents / 2)),
    topLabelDataPoint: at(maxValueInCents),
  };
}
