/*
 * Turns the running totals of a month and a spending limit into the points, axes and labels of a
 * chart. The totals are first fitted to the length of the month and then divided at the current
 * day. One maximum, taken from the limit and the whole curve, is used for both the axis dimensions
 * and the y labels, so that they share a scale.
 */
import { DateTime } from 'luxon';
import { logger } from '~/utilities/logger/logger';
import {
  getAxisDimensions,
  getMaxAmountInCents,
  getYAxisLabels,
  getYLabelDataPoints,
  type DataPoint,
} from './spendLimitAxes';
import { getTargetValueCents } from './spendLimitValues';

const getDaysOfMonthData = (date: DateTime) => ({
  daysInMonth: date.daysInMonth!,
  currentDayOfMonth: date.day,
});

function getSanitizedSpendProjectionData(month: {
  spendData: readonly number[];
  daysInMonth: number;
}): readonly number[] {
  // The later steps need exactly one value per day, so data of another length is adapted and
  // logged instead of rejected.
  const { spendData, daysInMonth } = month;
  if (spendData.length === daysInMonth) return spendData;
  logger.info(
    spendData.length > daysInMonth
      ? 'Provided more data than days in the month. Truncating data.'
      : 'Provided less data than days in the month. Padding data.',
  );
  // Repeating the last total means that nothing more is spent. With 28 values in a month of 30
  // days, days 29 and 30 repeat day 28; with 32 values, the last two are dropped. Without data,
  // every day is 0.
  const last = spendData.at(-1) ?? 0;
  return Array.from({ length: daysInMonth }, (_, index) => spendData[index] ?? last);
}

const getTargetValueLineDataPoints = (line: {
  numberDaysInMonth: number;
  targetValueCents: number;
}): DataPoint[] =>
  Array.from({ length: line.numberDaysInMonth }, (_, index) => ({
    x: index + 1,
    y: line.targetValueCents,
  }));

interface Graph {
  targetValueCents: number;
  currentDayOfMonth: number;
  spendProjectionData: readonly number[];
  maxValueScaleFactor?: number;
}

/**
 * Divides the curve into actual and projected spending. Today’s point belongs to both, so that the
 * two lines connect.
 */
function getSpendGraphData({
  targetValueCents,
  currentDayOfMonth,
  spendProjectionData: curve,
  maxValueScaleFactor = 1.15,
}: Graph) {
  const points = curve.map((y, index): DataPoint => ({ x: index + 1, y }));
  // Days start at 1, indexes at 0. On day 10, the actual points are indexes 0 to 9, and the
  // projected ones start at index 9, which is day 10 again. The `!` relies on a curve that covers
  // the whole month.
  return {
    actualDataPoints: points.slice(0, currentDayOfMonth),
    projectedDataPoints: points.slice(currentDayOfMonth - 1),
    currentDayDataPoint: points[currentDayOfMonth - 1]!,
    maxAmountCents: getMaxAmountInCents([targetValueCents, ...curve], maxValueScaleFactor),
  };
}

interface Month {
  date?: DateTime;
  /** The total spending up to each day of the month. For future days, this is a projection. */
  spendData: readonly number[];
  /**
   * Converted to cents before it is drawn, whereas `spendData` is used as it is. Both share one
   * axis, so `spendData` has to be in cents already.
   */
  targetValue: number;
  chartHeight: number;
  loading: boolean;
  spendProjectionEnabled: boolean;
  targetDataLabelText: string;
}

export function getSpendLimitChartData({
  date = DateTime.now(),
  spendData,
  targetValue,
  spendProjectionEnabled,
  ...passedOn
}: Month) {
  const { daysInMonth, currentDayOfMonth } = getDaysOfMonthData(date);
  const targetValueCents = getTargetValueCents(targetValue);
  // Separates the maximum from the curves, because the axes and labels below are calculated from
  // it. Fitting the data has to come first, since the split looks up the current day by its index.
  const { maxAmountCents, ...curves } = getSpendGraphData({
    targetValueCents,
    currentDayOfMonth,
    spendProjectionData: getSanitizedSpendProjectionData({ spendData, daysInMonth }),
  });
  // The projected points are included even if the projection is disabled, so whoever draws the
  // chart has to check `showProjectionData`.
  return {
    ...passedOn,
    ...curves,
    ...getAxisDimensions({ maxAmountCents, daysInMonth }),
    targetValueCents,
    targetLineDataPoints: getTargetValueLineDataPoints({
      numberDaysInMonth: daysInMonth,
      targetValueCents,
    }),
    yAxisLabels: getYAxisLabels({ maxValueInCents: maxAmountCents }),
    yAxisLabelDataPoints: getYLabelDataPoints({
      maxXAxisValue: daysInMonth,
      maxValueInCents: maxAmountCents,
    }),
    showProjectionData: spendProjectionEnabled,
  };
}

export type SpendLimitChartData = ReturnType<typeof getSpendLimitChartData>;
