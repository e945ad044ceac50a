/*
 * Ties the watchlist routes to the parameters they take and to the screens they show. The type
 * half merges into the app-wide `RouteParams` interface; the object half maps the same routes to
 * functions that import a screen's module when called and pick the component out of it. The
 * screens are otherwise imported as types only, which vanish at build time, so loading this map
 * loads no screen. A new route needs an entry in both halves.
 */
import type { WatchlistActionsParams } from '~/components/watchlist/openWatchlistActionsBottomSheet';
import { Route } from '~/navigation/helpers/Route';
import type { ManageWatchlistParams } from '~/navigation/helpers/watchlist/navigateToManageWatchlist';
import type { WatchListPresets } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import type { ManageWatchlistOptions } from '~/screens/watchlist/manage/ManageWatchlistOptions';
import type { WatchListAddedSuccess } from '~/screens/watchlist/sheets/WatchListAddedSuccess';
import type { WatchListRemoveConfirmation } from '~/screens/watchlist/sheets/WatchListRemoveConfirmation';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HomeStack_ManageWatchlist]: ManageWatchlistParams | undefined;
    /**
     * Shares its parameters with the route above except for `initialRoute`. The `undefined` lets
     * callers open the route with no parameters, so the screen has to cope with that.
     */
    [Route.Watchlist_ManageWatchlistL2]: Omit<ManageWatchlistParams, 'initialRoute'> | undefined;
    [Route.Watchlist_AddToWatchlistL2]: Omit<ManageWatchlistParams, 'initialRoute'> | undefined;
    /**
     * Derived from the component's type, so a change to what the component accepts also changes
     * what callers must pass.
     */
    [Route.AppModal_ManageWatchlistOptions]: ParamsFrom<typeof ManageWatchlistOptions>;
    [Route.HomeStack_WatchListOnboarding]: WatchListPresets | undefined;
    [Route.WatchlistOnboarding_GettingStarted]: undefined;
    [Route.WatchlistOnboarding_Search]: WatchListPresets | undefined;
    [Route.WatchlistOnboarding_Confirmation]: undefined;
    [Route.AppModal_WatchListAddedSuccess]: ParamsFrom<typeof WatchListAddedSuccess>;
    [Route.AppModal_WatchListRemoveConfirmation]: ParamsFrom<typeof WatchListRemoveConfirmation>;
    /**
     * Without `undefined` in the type, whoever opens this sheet has to pass parameters.
     */
    [Route.AppModal_WatchlistActionsBottomSheet]: WatchlistActionsParams;
  }
}

/**
 * `satisfies` checks the entries against `ScreenLoaders` but keeps the exact type of each loader.
 * A plain type annotation would widen them, and the props of a single screen could no longer be
 * read from this object's type.
 */
export const watchlist = {
  [Route.HomeStack_ManageWatchlist]: async () =>
    (await import('../watchlist/ManageWatchlistNavigator')).ManageWatchlistScreen,
  [Route.Watchlist_ManageWatchlistL2]: async () =>
    (await import('~/screens/watchlist/manage/ManageWatchlistL2Screen')).ManageWatchlistL2Screen,
  [Route.Watchlist_AddToWatchlistL2]: async () =>
    (await import('~/screens/watchlist/manage/AddToWatchlistL2Screen')).AddToWatchlistL2Screen,
  [Route.AppModal_ManageWatchlistOptions]: async () =>
    (await import('~/screens/watchlist/manage/ManageWatchlistOptions')).ManageWatchlistOptions,
  [Route.HomeStack_WatchListOnboarding]: async () =>
    (await import('../watchlist/WatchlistOnboardingNavigator')).WatchlistOnboardingNavigator,
  [Route.WatchlistOnboarding_GettingStarted]: async () =>
    (await import('~/screens/watchlist/onboarding/WatchlistOnboardingGettingStartedScreen'))
      .WatchlistOnboardingGettingStartedScreen,
  [Route.WatchlistOnboarding_Search]: async () =>
    (await import('~/screens/watchlist/onboarding/WatchlistOnboardingSearchScreen'))
      .WatchlistOnboardingSearchScreen,
  [Route.WatchlistOnboarding_Confirmation]: async () =>
    (await import('~/screens/watchlist/onboarding/WatchlistOnboardingConfirmationScreen'))
      .WatchlistOnboardingConfirmationScreen,
  [Route.AppModal_WatchListAddedSuccess]: async () =>
    (await import('~/screens/watchlist/sheets/WatchListAddedSuccess')).WatchListAddedSuccess,
  [Route.AppModal_WatchListRemoveConfirmation]: async () =>
    (await import('~/screens/watchlist/sheets/WatchListRemoveConfirmation'))
      .WatchListRemoveConfirmation,
  [Route.AppModal_WatchlistActionsBottomSheet]: async () =>
    (await import('~/screens/watchlist/sheets/WatchlistActionsBottomSheet'))
      .WatchlistActionsBottomSheet,
} satisfies ScreenLoaders;
