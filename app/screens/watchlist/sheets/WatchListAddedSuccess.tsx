/*
 * Fills the shared card sheet with the message that an item was added. Its single button only asks
 * the parent to close the sheet.
 */
import { Button } from '~/component-library';
import type { WatchListCardModel } from '~/components/watchlist/WatchListCardModel';
import { CardSheet } from './CardSheet';

interface Props {
  watchListItem: WatchListCardModel;
  onRequestClose: () => void;
}

export const WatchListAddedSuccess = ({ watchListItem, onRequestClose }: Props) => (
  <CardSheet
    title="Added to Watchlist"
    description="You can view this from your Dashboard."
    watchListItem={watchListItem}
  >
    <Button label="Done" onPress={onRequestClose} />
  </CardSheet>
);
