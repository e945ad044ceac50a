import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

/** The categories and tags that the watchlist's setup lists first, already selected. */
export interface WatchListPresets {
  presetTransactionCategoryIds?: string[] | undefined;
  presetTransactionTagIds?: string[] | undefined;
}

export const navigateToWatchListOnboarding = (
  params: WatchListPresets & { conversionScreen?: Route } = {},
): Promise<void> => navigateHomeStack(Route.HomeStack_WatchListOnboarding, params);
