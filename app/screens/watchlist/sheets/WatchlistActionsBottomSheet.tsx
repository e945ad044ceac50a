/*
 * Offers a single action for a watchlist item: removing it. Tapping the row opens an alert, and
 * only its confirming button starts the deletion. The outcome is shown as a toast, and the sheet
 * then asks its parent to close.
 */
import { DateTime } from 'luxon';
import { trackWatchListError } from '~/analytics/watchlistEvents';
import { Box, ContentRow, Toast } from '~/component-library';
import { deleteWatchListItem } from '~/mutations/watchlist/deleteWatchListItem';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import { warnOfFailedRemoval } from './warnOfFailedRemoval';

interface Props {
  watchlistItemId: string;
  watchlistItemName: string;
  onRequestClose: () => void;
}

export function WatchlistActionsBottomSheet({
  watchlistItemId,
  watchlistItemName: name,
  onRequestClose,
}: Props) {
  // Handles its own errors, so the alert's button gets a promise that does not reject because the
  // request failed.
  const remove = async (): Promise<void> => {
    try {
      await deleteWatchListItem({
        watchListItemId: watchlistItemId,
        month: DateTime.now().toISODate(),
        screenSource: 'Dashboard',
        itemName: name,
      });
      // Runs only once the deletion has resolved, so the user never sees this message for a failed
      // request.
      Toast.show({
        variant: 'success',
        title: 'Removed from Watchlist',
        description: `You have removed ${name} from your Watchlist.`,
        duration: 1500,
      });
    } catch (error) {
      trackWatchListError({ action: 'Deleting WatchList' });
      warnOfFailedRemoval();
      logger.error('Error deleting watch list item', { error });
    }
    // Reached after success and failure alike. To retry, the user has to open the sheet again.
    onRequestClose();
  };
  // Opening the alert changes nothing yet, and the sheet stays open beneath it. Cancel has no
  // handler, so it leaves both the item and the sheet as they are.
  const ask = (): void =>
    void showAlert({
      title: `Do you want to remove "${name}" from your Watchlist?`,
      message: `You'll no longer see your spending for ${name} on your Watchlist.`,
      buttons: [
        { text: 'Remove from Watchlist', variant: 'warning', iconLeft: 'delete', onPress: remove },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });
  return (
    <Box pv={1}>
      <ContentRow
        icon={{ name: 'delete', color: 'qz-color-icon-semantic-metricWarning' }}
        label={{ text: 'Remove from Watchlist', color: 'qz-color-text-semantic-metricWarning' }}
        onPress={ask}
      />
    </Box>
  );
}
