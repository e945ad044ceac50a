/*
 * Renders the button in the watchlist's header. Inside the reorder cohort it opens a modal with
 * the actions; outside, it goes straight to adding an item.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ManageWatchlistActions } from './ManageWatchlistOptions';

/**
 * The cohort flag is taken out of the props here, so that the modal receives the actions alone.
 */
export const ManageWatchlistHeaderButton = ({
  isInReorderCohort,
  ...actions
}: ManageWatchlistActions & { isInReorderCohort: boolean }) =>
  isInReorderCohort ? (
    <ScreenHeaderButton_Deprecated
      icon="moreHoriz"
      accessibilityLabel="Watchlist Options"
      onPress={() => void openModal(Route.AppModal_ManageWatchlistOptions, actions)}
    />
  ) : (
    <ScreenHeaderButton_Deprecated
      icon="addCircle"
      accessibilityLabel="Add Watchlist Item"
      onPress={actions.navigateToAddToWatchlist}
    />
  );
