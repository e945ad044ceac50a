import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';

/** The variables of `GetChartData_viewer`: this month, the last, and three full ones of income. */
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
