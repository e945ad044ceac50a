/*
 * Opens the actions sheet of one watchlist item as a modal, with the item's id, name and
 * ready-made icon as parameters, without waiting for the result.
 */
import type { ReactElement } from 'react';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export interface WatchlistActionsParams {
  watchlistItemId: string;
  watchlistItemName: string;
  watchlistItemIcon: ReactElement;
}

export const openWatchlistActionsBottomSheet = (params: WatchlistActionsParams): void =>
  void openModal(Route.AppModal_WatchlistActionsBottomSheet, params);
