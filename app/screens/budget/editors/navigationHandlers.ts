/*
 * Builds the four handlers that open a category's screen for this month or one of the three before
 * it. `forEachMonth` turns a month's distance from today into dates, and the hook adds the
 * category and passes both to the navigation function.
 */
import { useMemo } from 'react';
import { type NavigationHandlers, startOfMonthsAgo } from '~/models/budget/budgetHistory';
import type { LinkedCategory } from '~/navigation/helpers/budget/budgetParams';

export interface MonthDates {
  from: string;
  to: string;
}

export type NavigateToCategoryScreen = (params: {
  transactionCategoryId: string;
  title: string;
  iconKey: string;
  colors: LinkedCategory['colors'];
  dates?: MonthDates | undefined;
}) => void;

export function forEachMonth(
  open: (dates: MonthDates, isThisMonth: boolean) => void,
): NavigationHandlers {
  // The dates are calculated when the link is pressed, not when the handler is created, so
  // memoized handlers stay correct after a month ends. A start of 1 April gives a `to` of 30
  // April.
  const handler = (monthsAgo: number) => () => {
    const start = startOfMonthsAgo(monthsAgo);
    open({ from: start.toISODate(), to: start.endOf('month').toISODate() }, monthsAgo === 0);
  };
  return {
    navigateToCategoryThisMonth: handler(0),
    navigateToCategoryLastMonth: handler(1),
    navigateToCategory2MonthsAgo: handler(2),
    navigateToCategory3MonthsAgo: handler(3),
  };
}

/**
 * Creates the handlers of the month links below a chart. Without a category, the links do nothing.
 */
export const useNavigationHandlers = (
  category: LinkedCategory | null,
  navigateToCategoryScreen?: NavigateToCategoryScreen,
): NavigationHandlers =>
  useMemo(
    () =>
      forEachMonth((dates, isThisMonth) => {
        if (!category) return;
        const { id, label, iconKey, colors } = category;
        // The current month is passed as `undefined` instead of as dates.
        navigateToCategoryScreen?.({
          transactionCategoryId: id,
          title: label,
          iconKey,
          colors,
          dates: isThisMonth ? undefined : dates,
        });
      }),
    [category, navigateToCategoryScreen],
  );
