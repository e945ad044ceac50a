/*
 * Turns the consolidated amounts into the items that the strip draws, one for each point and in
 * the same order. All bars are scaled against one common threshold, so their heights can be
 * compared. The press handler of an item sends the selection back to the caller, together with the
 * index that puts the spinner on that bar.
 */
import type { ConsolidatedPoint } from '~/models/spending/consolidateHistoricalNavTransactions';
import {
  calculateOverflowCapThreshold,
  getBarHeight,
  getLabel,
  intervalContainsDate,
} from '~/models/spending/periodBars';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { trackNewTimeperiodIntervalSelected } from './timePeriodEvents';

/**
 * The index if no bar has been pressed. In this case, every bar shows a spinner while new data
 * loads.
 */
export const NO_BAR = -1;

interface Options {
  consolidatedMonthsData: readonly ConsolidatedPoint[];
  timePeriod: TimePeriod;
  setTimePeriod: (timePeriod: TimePeriod) => void;
  fetching: boolean;
  /**
   * An index into the points, or `NO_BAR`.
   */
  refetchingIntervalIndex: number;
  setRefetchingIntervalIndex: (index: number) => void;
}

export function transformConsolidatedDataToCarouselData({
  consolidatedMonthsData: points,
  timePeriod: { name: type, interval },
  setTimePeriod,
  fetching,
  refetchingIntervalIndex,
  setRefetchingIntervalIndex,
}: Options) {
  // An income above this threshold gets a cap on its bar, and one that equals it does not.
  const maxValue = calculateOverflowCapThreshold(points);
  // Only months get a year marker, and only in January, so the year stands in front of its first
  // month. While data loads, an index of 5 puts the spinner on that bar alone, and `NO_BAR` puts
  // it on all of them.
  return points.map(({ dateParts, dateTime, earningAmount, spendingAmount, ...point }, index) => ({
    index,
    uniqueKey: point.aggregationKey,
    earningBarHeight: getBarHeight({ value: earningAmount, maxValue }),
    spendingBarHeight: getBarHeight({ value: spendingAmount, maxValue }),
    showOutlierCap: earningAmount > maxValue,
    label: getLabel({ dateParts, intervalType: type }),
    /** The amounts of the bars, for screen readers. */
    description: `Income ${formatWholeAmount(earningAmount)}, total spend ${formatWholeAmount(spendingAmount)}`,
    isQuarter: type === 'quarter',
    verticalIndicatorText:
      type === 'month' && dateParts.month === 1 ? String(dateParts.year) : undefined,
    isBoxSelected: intervalContainsDate({
      enclosingInterval: interval,
      dateParts,
      innerIntervalType: type,
    }),
    isLoadingState: fetching && [NO_BAR, index].includes(refetchingIntervalIndex),
    onPress: () => {
      trackNewTimeperiodIntervalSelected({
        timeperiodIntervalSelected: dateTime.toISODate()!,
        interval: type,
      });
      // Remembers the pressed bar along with the new period, so that the loading which follows
      // shows its spinner there and not on every bar.
      setRefetchingIntervalIndex(index);
      setTimePeriod(createStandardTimePeriod({ type, dateParts }));
    },
  }));
}

export type CarouselItem = ReturnType<typeof transformConsolidatedDataToCarouselData>[number];
