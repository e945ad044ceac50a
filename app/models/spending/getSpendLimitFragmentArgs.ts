import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';

/**
 * Returns the variables of the GraphQL fragment `UseSpendLimitProjection_Viewer` for the month that
 * contains `date`.
 */
export function getSpendLimitFragmentArgs({ date = DateTime.now() }: { date?: DateTime } = {}) {
  const { start, end } = calendarInterval('month', date);
  return {
    spendLimitSpendingGteDate: start.toISODate(),
    spendLimitSpendingLtDate: end.toISODate(),
    spendLimitDate: date.toISODate()!,
  };
}
