/*
 * Asks the user to confirm a removal, and leaves the deletion itself to the parent's `onConfirm`.
 * While that promise is pending, the first button shows a loading state and Cancel is disabled.
 */
import { Button } from '~/component-library';
import type { WatchListItemCardModel } from '~/components/watchlist/WatchListCardModel';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { CardSheet } from './CardSheet';
import { warnOfFailedRemoval } from './warnOfFailedRemoval';

interface Props {
  watchListItem: WatchListItemCardModel;
  onConfirm: () => Promise<void>;
  onRequestClose: () => void;
}

export function WatchListRemoveConfirmation({ watchListItem, onConfirm, onRequestClose }: Props) {
  const [isBusy, run] = useBusy();
  const remove = async (): Promise<void> => {
    try {
      // The sheet closes only after the removal has succeeded. If `onConfirm` rejects, closing is
      // skipped, so the sheet stays open behind the warning and the user can retry or cancel.
      // `onConfirm` must therefore reject on failure and not swallow the error.
      await onConfirm();
      onRequestClose();
    } catch (error) {
      logger.error('Error removing watchlist item', { error });
      warnOfFailedRemoval();
    }
  };
  return (
    <CardSheet
      title={`Do you want to remove ${watchListItem.watchListItemName} from your watchlist?`}
      description="This will be removed from your dashboard."
      watchListItem={watchListItem}
    >
      <Button
        variant="warning"
        iconLeft="delete"
        label="Remove from Watchlist"
        isLoading={isBusy}
        onPress={() => void run(remove)}
      />
      <Button variant="secondary" label="Cancel" isDisabled={isBusy} onPress={onRequestClose} />
    </CardSheet>
  );
}
