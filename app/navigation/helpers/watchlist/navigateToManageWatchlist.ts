/*
 * Opens watchlist management in the home stack. The parameters can name one of two routes to start
 * on.
 */
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

export interface ManageWatchlistParams {
  initialRoute?: Route.Watchlist_ManageWatchlistL2 | Route.Watchlist_AddToWatchlistL2 | undefined;
  watchlistReorderCohortSlug?: string | undefined;
}

export const navigateToManageWatchlist = (params: ManageWatchlistParams): Promise<void> =>
  navigateHomeStack(Route.HomeStack_ManageWatchlist, params);
