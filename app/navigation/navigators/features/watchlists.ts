/*
 * Declares what callers may pass to the routes for managing a watchlist, for its onboarding and
 * for its sheets, and says how to load the component behind each one. Callers are checked against
 * the `RouteParams` entries at compile time, while the loaders run later, when a route's component
 * is needed. `Route` is the one import that exists at runtime, because its members are the keys of
 * the object; the others serve the types.
 */
import type { WatchlistActionsParams } from '~/components/watchlist/openWatchlistActionsBottomSheet';
import { Route } from '~/navigation/helpers/Route';
import type { ManageWatchlistParams } from '~/navigation/helpers/watchlists/navigateToManageWatchlist';
import type { WatchListPresets } from '~/navigation/helpers/watchlists/navigateToWatchListOnboarding';
import type { ManageWatchlistOptions } from '~/screens/Watchlist/manage/ManageWatchlistOptions';
import type { WatchListAddedSuccess } from '~/screens/Watchlist/sheets/WatchListAddedSuccess';
import type { WatchListRemoveConfirmation } from '~/screens/Watchlist/sheets/WatchListRemoveConfirmation';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * This adds to the interface of that module instead of replacing it. TypeScript demands the same
 * type wherever a key is declared more than once, so change such declarations together.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HomeStack_ManageWatchlist]: ManageWatchlistParams | undefined;
    [Route.Watchlist_ManageWatchlistL2]: Omit<ManageWatchlistParams, 'initialRoute'> | undefined;
    [Route.Watchlist_AddToWatchlistL2]: Omit<ManageWatchlistParams, 'initialRoute'> | undefined;
    [Route.AppModal_ManageWatchlistOptions]: ParamsFrom<typeof ManageWatchlistOptions>;
    [Route.HomeStack_WatchListOnboarding]: WatchListPresets | undefined;
    /**
     * Takes no parameters at all, unlike the search step below, which can receive the presets that
     * the onboarding route also accepts.
     */
    [Route.WatchlistOnboarding_GettingStarted]: undefined;
    [Route.WatchlistOnboarding_Search]: WatchListPresets | undefined;
    [Route.WatchlistOnboarding_Confirmation]: undefined;
    [Route.AppModal_WatchListAddedSuccess]: ParamsFrom<typeof WatchListAddedSuccess>;
    [Route.AppModal_WatchListRemoveConfirmation]: ParamsFrom<typeof WatchListRemoveConfirmation>;
    [Route.AppModal_WatchlistActionsBottomSheet]: WatchlistActionsParams;
  }
}

/**
 * Each loader returns a promise of the component itself, not of the module, so a renamed export
 * must be renamed here too. The compiler reports a mismatch, since the import paths are literal
 * strings.
 */
export const watchlists = {
  [Route.HomeStack_ManageWatchlist]: async () =>
    (await import('../organize/ManageWatchlistNavigator')).ManageWatchlistScreen,
  [Route.Watchlist_ManageWatchlistL2]: async () =>
    (await import('~/screens/Watchlist/manage/ManageWatchlistL2Screen')).ManageWatchlistL2Screen,
  [Route.Watchlist_AddToWatchlistL2]: async () =>
    (await import('~/screens/Watchlist/manage/AddToWatchlistL2Screen')).AddToWatchlistL2Screen,
  [Route.AppModal_ManageWatchlistOptions]: async () =>
    (await import('~/screens/Watchlist/manage/ManageWatchlistOptions')).ManageWatchlistOptions,
  // Loads a navigator rather than a single page; the onboarding steps have their own entries
  // below.
  [Route.HomeStack_WatchListOnboarding]: async () =>
    (await import('../organize/WatchlistOnboardingNavigator')).WatchlistOnboardingNavigator,
  [Route.WatchlistOnboarding_GettingStarted]: async () =>
    (await import('~/screens/Watchlist/onboarding/WatchlistOnboardingGettingStartedScreen'))
      .WatchlistOnboardingGettingStartedScreen,
  [Route.WatchlistOnboarding_Search]: async () =>
    (await import('~/screens/Watchlist/onboarding/WatchlistOnboardingSearchScreen'))
      .WatchlistOnboardingSearchScreen,
  [Route.WatchlistOnboarding_Confirmation]: async () =>
    (await import('~/screens/Watchlist/onboarding/WatchlistOnboardingConfirmationScreen'))
      .WatchlistOnboardingConfirmationScreen,
  [Route.AppModal_WatchListAddedSuccess]: async () =>
    (await import('~/screens/Watchlist/sheets/WatchListAddedSuccess')).WatchListAddedSuccess,
  [Route.AppModal_WatchListRemoveConfirmation]: async () =>
    (await import('~/screens/Watchlist/sheets/WatchListRemoveConfirmation'))
      .WatchListRemoveConfirmation,
  [Route.AppModal_WatchlistActionsBottomSheet]: async () =>
    (await import('~/screens/Watchlist/sheets/WatchlistActionsBottomSheet'))
      .WatchlistActionsBottomSheet,
} satisfies ScreenLoaders;
