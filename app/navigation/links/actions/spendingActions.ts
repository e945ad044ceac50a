/*
 * Maps the links about spending, earnings and watchlists to their screens. The spending tab can
 * open with a time range: two periods have templates of their own, and a general handler checks
 * other values before it uses them.
 */
import { navigateToManageWatchlist } from '~/navigation/helpers/watchlist/navigateToManageWatchlist';
import { routeToMetaCategoryScreen } from '~/navigation/helpers/categories/routeToMetaCategoryScreen';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  navigateToFrequentSpend,
  navigateToLargestTransactions,
  navigateToNeedsCategorization,
  navigateToNoteworthy,
} from '~/navigation/helpers/spending/spendingInnerScreens';
import { isRelativeTimePeriodName } from '~/utilities/timePeriods/isRelativeTimePeriodName';
import {
  RelativeTimePeriodName,
  type RelativeTimePeriod,
} from '~/utilities/timePeriods/TimePeriod';
import { logger } from '~/utilities/logger/logger';
import { getWatchlistEnablementInfo } from './getWatchlistEnablementInfo';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { fromWidget, tab } from '../open';

const openSpending = fromWidget(Route.Home_Spending, ({ query: { period } }) => {
  // A repeated parameter arrives as an array, so its type is checked before its name.
  // `?period=thisYear` passes both checks and becomes the time range.
  if (typeof period === 'string' && isRelativeTimePeriodName(period)) {
    return jumpToHomeScreen(Route.Home_Spending, {
      mode: 'summary',
      forTimeRange: period,
    });
  }
  // A link without a period is normal and logs nothing. `JSON.stringify` makes the warning
  // readable for a repeated parameter too.
  if (period !== undefined) {
    logger.warn(
      `Unrecognized period in deeplink query: /dashboard/spending got period value ${JSON.stringify(period)} (should be a RelativeTimePeriodName)`,
    );
  }
  // An unusable period costs the user only the time range, not the screen.
  return jumpToHomeScreen(Route.Home_Spending, { mode: 'summary' });
});

/**
 * The slug may be empty, but the screen opens all the same.
 */
const openWatchlists: DeepLinkAction = async () => {
  const { watchlistReorderCohortSlug } = await getWatchlistEnablementInfo();
  await navigateToManageWatchlist({
    initialRoute: Route.Watchlist_ManageWatchlistL2,
    watchlistReorderCohortSlug,
  });
};

const forPeriod = (forTimeRange: RelativeTimePeriod) =>
  tab(Route.Home_Spending, { mode: 'summary', forTimeRange });

/**
 * The entries for the inner screens, such as the largest transactions, are the navigation helpers
 * themselves. They receive the whole link and read its `month` and `year` on their own.
 */
export const spendingActions: DeepLinkActions = {
  '/dashboard/spending?period=lastQuarter': forPeriod(RelativeTimePeriodName.lastQuarter),
  '/dashboard/spending?period=lastMonth': forPeriod(RelativeTimePeriodName.lastMonth),
  '/dashboard/spending': openSpending,
  '/dashboard/spending/spendingQuiz': async () => {
    // The tab comes first, so that the quiz lies on top of it.
    await jumpToHomeScreen(Route.Home_Spending);
    await openModal(Route.SpendingQuiz);
  },
  '/dashboard/spending/largestTransactions': navigateToLargestTransactions,
  '/dashboard/spending/frequentSpend': navigateToFrequentSpend,
  '/dashboard/spending/needsCategorization': navigateToNeedsCategorization,
  '/dashboard/spending/noteworthy': navigateToNoteworthy,
  '/dashboard/earnings': () => routeToMetaCategoryScreen('earned'),
  '/dashboard/watchlists': openWatchlists,
};
