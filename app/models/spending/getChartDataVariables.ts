import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';

/**
 * Returns the variables of `GetChartData_viewer`: this month, the previous month, and the last
 * three full months for the income.
 */
export function getChartDataVariables(today: DateTime = DateTime.now()) {
  const startOf = (away: number) => calendarInterval('month', today, away).start;
  return {
    currentMonthStart: startOf(0).toISODate(),
    nextMonthStart: startOf(1).toISODate(),
    previousMonthStart: startOf(-1).toISODate(),
    earningsHistoryStart: startOf(-3).toISODate(),
    earningsHistoryEnd: startOf(-1).endOf('month').toISODate(),
    accountIds: null,
    budgetPlanMonth: startOf(0).toISODate(),
  };
}
