import { startOfMonthsAgo } from '~/models/budget/budgetHistory';

/** The last so many; `endingDate` is the first day after them. */
export const getWholeMonths = (count: number) => ({
  startingDate: startOfMonthsAgo(count).toISODate(),
  endingDate: startOfMonthsAgo(0).toISODate(),
});
