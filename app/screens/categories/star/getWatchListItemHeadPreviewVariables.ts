import { getWatchListMonthVariables } from '~/components/watchlist/getWatchListMonthVariables';

/**
 * A category, tag or merchant that the user can add to the watchlist. Only one of the ids is set.
 */
export interface WatchTarget {
  transactionCategoryId?: string | undefined;
  transactionTagId?: string | undefined;
  serviceId?: string | undefined;
}

export const getWatchListItemHeadPreviewVariables = ({
  serviceId,
  transactionCategoryId,
  transactionTagId,
}: WatchTarget) => ({
  watchListItemsToPreview: [
    {
      serviceId: serviceId ?? null,
      transactionCategoryId: transactionCategoryId ?? null,
      transactionTagId: transactionTagId ?? null,
    },
  ],
  watchListPreviewMonth: getWatchListMonthVariables().watchListMonth,
});
