import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import type { WatchTarget } from './getWatchListItemHeadPreviewVariables';

/** Opens the onboarding of the watchlist with the screen's category or tag already selected. */
export const startWatchListOnboarding = ({
  transactionCategoryId,
  transactionTagId,
}: WatchTarget): void =>
  void navigateToWatchListOnboarding({
    ...(transactionCategoryId && { presetTransactionCategoryIds: [transactionCategoryId] }),
    ...(transactionTagId && { presetTransactionTagIds: [transactionTagId] }),
  });
