import { startOfMonthsAgo } from '~/models/budget/budgetHistory';

/** Returns the last `count` full months. `endingDate` is the first day after them. */
export const getWholeMonths = (count: number) => ({
  startingDate: startOfMonthsAgo(count).toISODate(),
  endingDate: startOfMonthsAgo(0).toISODate(),
});
