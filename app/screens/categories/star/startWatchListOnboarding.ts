import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import type { WatchTarget } from './getWatchListItemHeadPreviewVariables';

/** Begins with what the screen shows. */
export const startWatchListOnboarding = ({
  transactionCategoryId,
  transactionTagId,
}: WatchTarget): void =>
  void navigateToWatchListOnboarding({
    ...(transactionCategoryId && { presetTransactionCategoryIds: [transactionCategoryId] }),
    ...(transactionTagId && { presetTransactionTagIds: [transactionTagId] }),
  });
