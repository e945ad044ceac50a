/*
 * Deletes an item from the watchlist through `onlyOnce` and then tracks the deletion. The screen
 * source and item name are split off first, because they belong to the analytics event and not to
 * the mutation's input.
 */
import { trackWatchlistTrackerDeleted, WATCHLIST_EVENT_TYPES } from '~/analytics/watchlistEvents';
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import type { DeleteWatchListItemInput } from '~/graphql/schema.generated';
import { DeleteWatchListItemDocument } from './DeleteWatchListItem.generated';

type Options = DeleteWatchListItemInput & { screenSource: string; itemName: string };

export const deleteWatchListItem = createMutation(() => ({
  query: DeleteWatchListItemDocument,
  wrap:
    (run) =>
    async ({ screenSource: source, itemName: name, ...input }: Options) => {
      const result = await onlyOnce('deleteWatchListItem')(run)(input);
      const item = result.data?.deleteWatchListItem?.deletedWatchListItem;
      // The event depends on the deleted item in the response, so a result without one is returned
      // untracked.
      if (item)
        trackWatchlistTrackerDeleted({
          source,
          type: WATCHLIST_EVENT_TYPES[item.__typename],
          name,
        });
      return result;
    },
}));
