/*
 * Chooses the button at the right of the watchlist header. Users who can reorder get a menu that
 * opens the options sheet, and others go straight to adding an item.
 */
import { useCallback } from 'react';
import { ScreenHeaderButton_Deprecated } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ManageWatchlistActions } from './ManageWatchlistOptions';

/**
 * Passes the screen's callbacks to the sheet as route parameters, so that the sheet can change the
 * edit mode of the screen below it.
 */
const useOpenManageWatchlistOptions = ({
  navigateToAddToWatchlist,
  setIsEditing,
}: ManageWatchlistActions) =>
  useCallback(
    () =>
      void openModal(Route.AppModal_ManageWatchlistOptions, {
        navigateToAddToWatchlist,
        setIsEditing,
      }),
    [navigateToAddToWatchlist, setIsEditing],
  );

export function ManageWatchlistHeaderButton({
  isInReorderCohort,
  ...actions
}: ManageWatchlistActions & { isInReorderCohort: boolean }) {
  // Called before the choice below, although one branch ignores it, because hooks must run on
  // every render.
  const openOptions = useOpenManageWatchlistOptions(actions);
  return isInReorderCohort ? (
    <ScreenHeaderButton_Deprecated
      icon="moreHoriz"
      accessibilityLabel="Watchlist Options"
      onPress={openOptions}
    />
  ) : (
    <ScreenHeaderButton_Deprecated
      icon="addCircle"
      accessibilityLabel="Add Watchlist Item"
      onPress={actions.navigateToAddToWatchlist}
    />
  );
}
