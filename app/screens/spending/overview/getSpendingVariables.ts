import { DateTime } from 'luxon';
import { getSpendLimitFragmentArgs } from '~/models/spending/getSpendLimitFragmentArgs';
import { getIntervalTypeNameByInterval } from '~/utilities/timePeriods/getIntervalTypeNameByInterval';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { getPeriodVariables } from '../getPeriodVariables';

/** Returns today for the current month. For other periods, returns the end of their first month. */
export function getSpendLimitDate({ interval }: TimePeriod): DateTime<true> {
  const now = DateTime.now();
  const isCurrentMonth =
    getIntervalTypeNameByInterval(interval) === 'month' && interval.contains(now);
  return isCurrentMonth ? now : interval.start.endOf('month');
}

export function getSpendingVariables(timePeriod: TimePeriod) {
  const type = getIntervalTypeNameByInterval(timePeriod.interval);
  return {
    ...getPeriodVariables(timePeriod),
    ...getSpendLimitFragmentArgs({ date: getSpendLimitDate(timePeriod) }),
    budgetPlanMonth: timePeriod.interval.start.toISODate(),
    isWeekly: type === 'week',
    isMonthly: type === 'month',
    // The chart adds up quarters from months.
    intervalName: type === 'quarter' ? ('month' as const) : type,
  };
}
