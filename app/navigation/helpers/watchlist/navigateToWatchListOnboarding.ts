import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

/** What stands first, and starts marked. */
export interface WatchListPresets {
  presetTransactionCategoryIds?: string[] | undefined;
  presetTransactionTagIds?: string[] | undefined;
}

export const navigateToWatchListOnboarding = (
  params: WatchListPresets & { conversionScreen?: Route } = {},
): Promise<void> => navigateHomeStack(Route.HomeStack_WatchListOnboarding, params);
