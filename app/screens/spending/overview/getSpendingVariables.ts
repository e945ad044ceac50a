import { DateTime } from 'luxon';
import { getSpendLimitFragmentArgs } from '~/models/spending/getSpendLimitFragmentArgs';
import { getIntervalTypeNameByInterval } from '~/utilities/timePeriods/getIntervalTypeNameByInterval';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { getPeriodVariables } from '../getPeriodVariables';

/**
 * Returns the day whose spend limit the tab shows: today in the current month, otherwise the end of
 * the period's first month.
 */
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
    // For quarters, requests months, which the chart then adds up.
    intervalName: type === 'quarter' ? ('month' as const) : type,
  };
}
