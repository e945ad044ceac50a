/*
 * Turns the query of a deep link into a time period and opens a spending modal for that period.
 * Each exported link action is built by `innerScreen`, which binds one modal route and passes the
 * query on to `navigateToSpendingInnerScreen`. That function reads the period, switches to the
 * spending tab and then opens the modal.
 */
import { DateTime } from 'luxon';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import {
  IntervalTypeName,
  type IntervalType,
  type TimePeriod,
} from '~/utilities/timePeriods/TimePeriod';
import { jumpToHomeScreen } from '../jumpToHomeScreen';
import { openModal } from '../openModal';
import { Route } from '../Route';

type Query = Readonly<Record<string, unknown>>;

/**
 * `Object.hasOwn` rejects inherited names such as `toString`, which the `in` operator would
 * accept.
 */
const isIntervalType = (value: unknown): value is IntervalType =>
  typeof value === 'string' && Object.hasOwn(IntervalTypeName, value);

/**
 * Returns the month that the link names. Defaults to the current month if the link names none, or
 * an invalid one.
 */
function readMonth({ month, year }: Query): { month: number; year: number } {
  // Both parts must be present, because a missing one becomes the text `undefined` and fails to
  // parse. Month 3 of 2024 gives `2024-3`, which is valid, while month 13 falls back to today.
  const named = DateTime.fromFormat(`${String(year)}-${String(month)}`, 'yyyy-M');
  return named.isValid ? named : DateTime.local();
}

interface InnerScreen {
  query: Query;
  navigateToInnerScreen: (timePeriod: TimePeriod) => unknown;
}

export async function navigateToSpendingInnerScreen(screen: InnerScreen): Promise<void> {
  const { query, navigateToInnerScreen } = screen;
  const { month, year } = readMonth(query);
  const timePeriod = createStandardTimePeriod({
    type: isIntervalType(query.type) ? query.type : IntervalTypeName.month,
    dateParts: { month, year },
  });
  // The tab switch is awaited first, so that the modal opens over the spending tab.
  await jumpToHomeScreen(Route.Home_Spending, { mode: 'summary' });
  await navigateToInnerScreen(timePeriod);
}

type InnerRoute =
  | Route.AppModal_SpendingLargestTransactions
  | Route.AppModal_SpendingFrequentSpend
  | Route.AppModal_SpendingUncategorized
  | Route.AppModal_SpendingNoteworthy;

const innerScreen =
  (route: InnerRoute) =>
  ({ query }: { query: Query }): Promise<void> =>
    navigateToSpendingInnerScreen({
      query,
      navigateToInnerScreen: (timePeriod) => openModal(route, { timePeriod }),
    });

export const navigateToLargestTransactions = innerScreen(
  Route.AppModal_SpendingLargestTransactions,
);
export const navigateToFrequentSpend = innerScreen(Route.AppModal_SpendingFrequentSpend);
export const navigateToNeedsCategorization = innerScreen(Route.AppModal_SpendingUncategorized);
export const navigateToNoteworthy = innerScreen(Route.AppModal_SpendingNoteworthy);
