import { DateTime } from 'luxon';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { getDatesFilterForTimePeriod } from '~/components/transactions/filters/getDatesFilterForTimePeriod';
import { getIsMonthEligible } from '~/components/transactions/filters/getIsMonthEligible';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';

type Dates = Pick<TransactionListFilters, 'dates' | 'datesFilter'>;

/**
 * Returns a period as a filter for transactions: its first and last day, and a name such as
 * `last-month`.
 */
export const getDatesOfPeriod = ({
  name,
  interval,
}: Pick<TimePeriod, 'name' | 'interval'>): Dates => ({
  dates: { from: interval.start.toISODate(), to: interval.end.minus({ days: 1 }).toISODate() },
  datesFilter: getDatesFilterForTimePeriod({
    timePeriodStart: interval.start,
    timePeriodName: name,
  }),
});

/** Returns the month that the dates cover, or null if they are not exactly one month. */
export const getMonthOfDates = (dates: FilterDates): TimePeriod | null =>
  dates.from && getIsMonthEligible(dates)
    ? createStandardTimePeriod({ type: 'month', dateParts: DateTime.fromISO(dates.from) })
    : null;

export function nameDates(dates: FilterDates): Dates {
  const month = getMonthOfDates(dates);
  return month
    ? getDatesOfPeriod(month)
    : { dates, datesFilter: dates.from || dates.to ? 'custom' : 'all-dates' };
}
