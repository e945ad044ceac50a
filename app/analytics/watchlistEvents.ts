/*
 * Gives each watchlist event a function with typed properties, so that the event names stand in
 * one place and callers cannot misspell them. The functions pass their argument to trackEvent
 * unchanged.
 */
import { trackEvent } from './trackEvent';

/** The names of watchlist item types in analytics events. */
export const WATCHLIST_EVENT_TYPES = {
  ServiceWatchListItem: 'Merchant',
  TransactionTagWatchListItem: 'Tag',
  TransactionCategoryWatchListItem: 'Category',
} as const;

/**
 * The values of `type` repeat those of WATCHLIST_EVENT_TYPES, so a new item type must be added in
 * both places.
 */
type ItemEvent = { source: string; type: 'Merchant' | 'Tag' | 'Category'; name: string };

export const trackWatchlistTileTapped = (item: ItemEvent) =>
  trackEvent('Watchlist Tile Tapped', item);

export const trackWatchlistTrackerCreated = (item: ItemEvent) =>
  trackEvent('Watchlist Tracker Created', item);

export const trackWatchlistTrackerDeleted = (item: ItemEvent) =>
  trackEvent('Watchlist Tracker Deleted', item);

export const trackWatchListError = (failure: {
  action: 'Deleting WatchList' | 'Setting WatchLists';
}) => trackEvent('Watchlist Error', failure);

export const trackWatchlistTileMoved = (card: { type: string; label: string }) =>
  trackEvent('Watchlist Tile Moved', card);

export const trackWatchlistReorder = (order: { count: number }) =>
  trackEvent('Watchlist Re-Order', order);
