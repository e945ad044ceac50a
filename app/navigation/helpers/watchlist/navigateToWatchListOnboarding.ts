import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

/**
 * The categories and tags that are selected when the setup of the watchlist opens. The setup lists
 * them first.
 */
export interface WatchListPresets {
  presetTransactionCategoryIds?: string[] | undefined;
  presetTransactionTagIds?: string[] | undefined;
}

export const navigateToWatchListOnboarding = (
  params: WatchListPresets & { conversionScreen?: Route } = {},
): Promise<void> => navigateHomeStack(Route.HomeStack_WatchListOnboarding, params);
