/*
 * Opens watchlist management in the home stack with parameters of any shape.
 */
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

export const navigateToManageWatchlist = (params: object): Promise<void> =>
  navigateHomeStack(Route.HomeStack_ManageWatchlist, params);
