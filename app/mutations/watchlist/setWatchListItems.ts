/*
 * Sends a new watchlist and tracks what changed. The response lists the created and deleted items,
 * and each of them becomes one analytics event with the caller's screen source.
 */
import {
  trackWatchlistTrackerCreated,
  trackWatchlistTrackerDeleted,
  WATCHLIST_EVENT_TYPES,
} from '~/analytics/watchlistEvents';
import { createMutation } from '~/graphql/createMutation';
import { getFragment } from '~/graphql/getFragment';
import type { SetWatchListItemsInput } from '~/graphql/schema.generated';
import {
  type SetWatchListItems_ItemFragment,
  SetWatchListItems_ItemFragmentDoc,
  SetWatchListItemsDocument,
} from './SetWatchListItems.generated';

/**
 * The name sits in a different field for each item type. The last branch covers categories, so a
 * new type in the fragment needs its own case here.
 */
function getName(item: SetWatchListItems_ItemFragment): string {
  if (item.__typename === 'ServiceWatchListItem') return item.service.name;
  return item.__typename === 'TransactionTagWatchListItem'
    ? item.transactionTag.tagName
    : item.transactionCategory.label;
}

/** Replaces the whole watchlist, so items that are missing from the input are deleted. */
export const setWatchListItems = createMutation(() => ({
  query: SetWatchListItemsDocument,
  wrap:
    (run) =>
    async ({
      screenSource: source,
      ...input
    }: SetWatchListItemsInput & { screenSource: string }) => {
      const result = await run({ input });
      // With no data, both lists default to empty, so no event is sent and the result still
      // reaches the caller.
      const { createdWatchListItems = [], deletedWatchListItems = [] } =
        result.data?.setWatchListItems ?? {};
      const toEvents = (items: typeof createdWatchListItems) =>
        getFragment(SetWatchListItems_ItemFragmentDoc, items).map((item) => ({
          source,
          type: WATCHLIST_EVENT_TYPES[item.__typename],
          name: getName(item),
        }));
      // All creations are tracked before the deletions.
      for (const event of toEvents(createdWatchListItems)) trackWatchlistTrackerCreated(event);
      for (const event of toEvents(deletedWatchListItems)) trackWatchlistTrackerDeleted(event);
      return result;
    },
}));
