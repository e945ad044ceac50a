/*
 * Adds an item to the watchlist and then tracks its creation. The screen source and item name
 * serve analytics alone and are removed from the input before it is sent.
 */
import { trackWatchlistTrackerCreated, WATCHLIST_EVENT_TYPES } from '~/analytics/watchlistEvents';
import { createMutation } from '~/graphql/createMutation';
import type { AddWatchListItemInput } from '~/graphql/schema.generated';
import { AddWatchListItemDocument } from './AddWatchListItem.generated';

type Options = AddWatchListItemInput & { screenSource: string; itemName: string };

export const addWatchListItem = createMutation(() => ({
  query: AddWatchListItemDocument,
  wrap:
    (run) =>
    async ({ screenSource: source, itemName: name, ...input }: Options) => {
      const result = await run({ input });
      const item = result.data?.addWatchListItem?.createdWatchListItem;
      // Without a created item in the response, as after a failed request, nothing is tracked.
      if (item)
        trackWatchlistTrackerCreated({
          source,
          type: WATCHLIST_EVENT_TYPES[item.__typename],
          name,
        });
      return result;
    },
}));
