/*
 * Turns monthly amounts into chart bars, each with a month label and a function that opens the
 * category for that month. Both chart functions take their handlers from the same list, latest
 * month first, but their inputs run in opposite directions. Both return the bars oldest first.
 */
import { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { getMoney } from '~/utilities/money/getMoney';

export interface MonthAmount {
  amount: number;
  date: string;
}

export interface HistoryItem extends MonthAmount {
  label: string;
  navigateToCategory?: (() => void) | undefined;
}

export interface NavigationHandlers {
  navigateToCategoryThisMonth: () => void;
  navigateToCategoryLastMonth: () => void;
  navigateToCategory2MonthsAgo: () => void;
  navigateToCategory3MonthsAgo: () => void;
}

/**
 * 0 gives the start of the current month and 1 the start of the previous one.
 */
export const startOfMonthsAgo = (months: number, now: DateTime<true> = DateTime.now()) =>
  now.startOf('month').minus({ months });

/**
 * Index 0 is last month. An index outside the list gives undefined, which `HistoryItem` allows, so
 * such a bar has no navigation.
 */
const latestFirst = (handlers: NavigationHandlers) => [
  handlers.navigateToCategoryLastMonth,
  handlers.navigateToCategory2MonthsAgo,
  handlers.navigateToCategory3MonthsAgo,
];

const toItem = ({ amount, date }: MonthAmount, navigateToCategory?: () => void): HistoryItem => ({
  amount: getMoney({ fromNumber: amount }),
  date,
  label: formatEnglish(DateTime.fromISO(date), 'MMM'),
  navigateToCategory,
});

/**
 * Returns the bars of a category’s chart, oldest first. Reverses
 * `budgetsLastThreeMonthsAmountSpent`, which starts with the latest month.
 */
export const getChartData = ({
  navigationHandlers,
  budgetsLastThreeMonthsAmountSpent,
}: {
  navigationHandlers: NavigationHandlers;
  /**
   * Must not include the current month, because index 0 is dated one month back.
   */
  budgetsLastThreeMonthsAmountSpent: readonly number[];
}): HistoryItem[] =>
  budgetsLastThreeMonthsAmountSpent
    .map((amount, index) =>
      toItem(
        { amount, date: startOfMonthsAgo(index + 1).toISODate() },
        latestFirst(navigationHandlers)[index],
      ),
    )
    .reverse();

/**
 * Expects three months, oldest first, ending with last month. Index 0 gets the handler for three
 * months ago (2 - 0) and index 2 the one for last month. The dates come from the data, so a
 * history of another length would pair bars with the wrong handlers.
 */
export const getMetaCategoryChartData = ({
  transactionHistory,
  navigationHandlers,
}: {
  transactionHistory: readonly MonthAmount[];
  navigationHandlers: NavigationHandlers;
}): HistoryItem[] =>
  transactionHistory.map((month, index) =>
    toItem(month, latestFirst(navigationHandlers)[2 - index]),
  );
