import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';

/**
 * Returns the variables of the GraphQL fragment `GetChartData_viewer`. The last three full months
 * determine the user’s usual income.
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
