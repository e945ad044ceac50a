/*
 * Represents all three kinds of watch list item by one type.
 */
import type { WatchedItem } from './watchList.ts';

export type TransactionCategoryWatchListItem = WatchedItem;
export type ServiceWatchListItem = WatchedItem;
export type TransactionTagWatchListItem = WatchedItem;
