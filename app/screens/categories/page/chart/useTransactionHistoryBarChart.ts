/*
 * Converts a merchant's, tag's or category's monthly history into bar chart data and makes the
 * bars selectable. A press writes the month to the time period and to the filters. The screen then
 * passes the new month back in, which moves the highlight. Labels, values and press handlers are
 * built from the same array, so one index refers to the same month in all of them.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { BarChartData } from '~/components/barChart/BarChartData';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { getDatesOfPeriod } from '../../filters/getDatesOfPeriod';

/**
 * `date` is an ISO date such as “2024-02-01”. It is compared as text with the start of the
 * selected month, so any other day or format would leave the bar without a highlight.
 */
export type MonthlyHistory = readonly { date: string; amount: number }[];

interface Options {
  transactionHistory: MonthlyHistory;
  /** The month that the screen shows. */
  month: TimePeriod;
  /**
   * In the same unit as the amounts. If it is missing or 0, no budget line is drawn.
   */
  budgetAmount?: number | undefined;
  /** Reverses the sign of the amounts, because income is negative. */
  isIncome?: boolean | undefined;
  metaCategory?: string | undefined;
}

const EVENT_NAMES: Record<string, string | undefined> = {
  earned: 'EarningsMetaCategory',
  spent: 'SpendingMetaCategory',
  spentExcludeBillsAndUtilities: 'SpendingMetaCategory',
  taxDeductible: 'TaxDeductibleMetaCategory',
  ignored: 'IgnoredMetaCategory',
};

/**
 * Without a group the name is “TransactionCategory”. A group missing from the table falls back to
 * “TransactionMetaCategory”, so “spent” gives “SpendingMetaCategory” but an unlisted name still
 * gives a usable event.
 */
export const getTrackEventNameProp = (metaCategory: string | undefined): string =>
  metaCategory ? (EVENT_NAMES[metaCategory] ?? 'TransactionMetaCategory') : 'TransactionCategory';

/**
 * Both copies of the filters get the new dates. If “reset” kept the old ones, the two would
 * disagree about the month just chosen.
 */
function handleSetTimePeriod(start: DateTime): void {
  const period = createStandardTimePeriod({ type: 'month', dateParts: start });
  setTimePeriod(period);
  // Sets the dates of the filters even if `period` was already selected. A link may have opened the
  // screen with other dates.
  for (const copy of ['applied', 'reset'] as const)
    setTransactionsListFilterSort('categoryScreen', copy, getDatesOfPeriod(period));
}

export function useTransactionHistoryBarChart({
  transactionHistory,
  month,
  budgetAmount = 0,
  isIncome = false,
  metaCategory,
}: Options): BarChartData {
  // A string, so the memo below depends on the month itself and not on the identity of the `month`
  // object.
  const shown = month.interval.start.toISODate();
  return useMemo(() => {
    // For income, -5000 becomes 5000. Subtracting from 0 also keeps an amount of 0 as plain 0,
    // where a negation would give -0.
    const months = transactionHistory.map(({ date, amount }) => ({
      date,
      start: DateTime.fromISO(date),
      value: isIncome ? 0 - amount : amount,
    }));
    const data = months.map(({ value }) => ({
      value,
      outerLabel: formatWholeAmount(value),
      outerLabelColor: 'qz-color-text-default' as const,
    }));
    // `activeIndexes` holds the position of the shown month: with February and March loaded and
    // March selected it is [1]. It is empty if the history lacks that month.
    return {
      labels: months.map(({ start }) => start.toFormat('MMM yy')),
      datasets: [{ key: 'spending', color: 'qz-color-data-primary', width: 36, data }],
      activeIndexes: months.flatMap(({ date }, index) => (date === shown ? [index] : [])),
      onPressTouches: months.map(({ start }) => () => {
        handleSetTimePeriod(start);
        trackEvent('Timeline Graph Interaction', {
          type: 'monthly',
          name: getTrackEventNameProp(metaCategory),
        });
      }),
      additionalLines: budgetAmount ? [{ value: budgetAmount, color: 'qz-color-border-bold' }] : [],
    };
  }, [transactionHistory, shown, budgetAmount, isIncome, metaCategory]);
}
