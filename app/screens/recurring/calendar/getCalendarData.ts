import { DateTime } from 'luxon';
import { getFragment } from '~/graphql/getFragment';
import { getWeeks, weekdaySunFirstDay, WEEKDAYS } from '../page/weeks';
import {
  CalendarChargeFragmentDoc,
  type RecurringCalendarMonitoredQuery,
} from './RecurringCalendarMonitored.generated';

export const getMonthStart = (offset: number): DateTime =>
  DateTime.now().startOf('month').plus({ months: offset });

/**
 * Returns whole weeks from Sunday to Saturday. Days of the neighboring months fill the first and
 * last week.
 */
export function getCalendarDays(monthStart: DateTime): DateTime[][] {
  const cells = weekdaySunFirstDay(monthStart) - 1 + monthStart.daysInMonth!;
  return getWeeks(monthStart, Math.ceil(cells / WEEKDAYS.length));
}

export function getCalendarData(offset: number, data: RecurringCalendarMonitoredQuery | undefined) {
  const monthStart = getMonthStart(offset);
  const items = data?.viewer?.subscriptionCalendarItems ?? [];
  return {
    days: getCalendarDays(monthStart),
    monthStart,
    // Leaves out refunds, because the calendar shows only charges and income.
    monthData: getFragment(CalendarChargeFragmentDoc, items).filter(
      ({ chargeAmount: amount, subscription }) => !amount || amount < 0 === subscription.isIncome,
    ),
  };
}
