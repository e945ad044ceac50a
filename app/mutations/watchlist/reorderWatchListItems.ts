/*
 * Defines the mutation that changes the order of watchlist items, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { ReorderWatchListItemsDocument } from './ReorderWatchListItems.generated';

export const reorderWatchListItems = createMutation(() => ReorderWatchListItemsDocument);
