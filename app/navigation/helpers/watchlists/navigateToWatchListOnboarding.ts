/*
 * Opens the watchlist setup in the home stack with parameters of any shape.
 */
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

export const navigateToWatchListOnboarding = (params: object): Promise<void> =>
  navigateHomeStack(Route.HomeStack_WatchListOnboarding, params);
