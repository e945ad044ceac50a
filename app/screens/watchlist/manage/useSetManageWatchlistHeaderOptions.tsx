/*
 * Keeps the navigation header in step with the edit mode. Outside edit mode the arrow leaves the
 * screen and the options or add button is shown. In edit mode the arrow only ends editing, and the
 * right side stays empty.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { ScreenHeaderButton_Deprecated } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { ManageWatchlistHeaderButton } from './ManageWatchlistHeaderButton';
import type { ManageWatchlistActions } from './ManageWatchlistOptions';

interface Options extends ManageWatchlistActions {
  isEditing: boolean;
  isInReorderCohort: boolean;
  navigateBack: () => void;
  setNavigationOptions: SetNavigationOptions;
}

export function useSetManageWatchlistHeaderOptions({
  isEditing,
  isInReorderCohort,
  setIsEditing,
  ...others
}: Options): void {
  // These three read the newest callbacks when they are called. The effect can leave them out of
  // its dependencies, so a parent that passes new functions on each render does not reset the
  // header each time.
  const setOptions = useEffectEvent(others.setNavigationOptions);
  const navigateBack = useEffectEvent(others.navigateBack);
  const add = useEffectEvent(others.navigateToAddToWatchlist);
  // A layout effect runs before the screen is painted, so the title and the cards change together.
  useLayoutEffect(() => {
    const back = isEditing
      ? {
          accessibilityLabel: 'Exit Reorder Watchlist and undo changes',
          // Ending edit mode unmounts the reorder view, and the unsaved order goes with it.
          onPress: () => setIsEditing(false),
        }
      : { accessibilityLabel: 'Go back to Dashboard', onPress: () => navigateBack() };
    setOptions({
      headerTitle: isEditing ? 'Reorder Watchlist' : 'Watchlist',
      headerLeft: () => <ScreenHeaderButton_Deprecated icon="arrowBack" {...back} />,
      headerRight: () =>
        !isEditing && (
          <ManageWatchlistHeaderButton
            {...{ isInReorderCohort, setIsEditing }}
            navigateToAddToWatchlist={() => add()}
          />
        ),
    });
  }, [isEditing, isInReorderCohort, setIsEditing]);
}
