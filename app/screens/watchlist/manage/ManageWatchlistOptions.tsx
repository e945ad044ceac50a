/*
 * Shows the two choices of the options sheet. Both act on the screen below through callbacks that
 * the header button passed in, and both close the sheet.
 */
import { Box, ContentRow } from '~/component-library';

/**
 * The callbacks that travel from the screen through its header to this sheet.
 */
export interface ManageWatchlistActions {
  navigateToAddToWatchlist: () => void;
  setIsEditing: (isEditing: boolean) => void;
}

export const ManageWatchlistOptions = ({
  navigateToAddToWatchlist,
  setIsEditing,
  onRequestClose,
}: ManageWatchlistActions & { onRequestClose: () => void }) => (
  <Box pb={2}>
    <ContentRow
      icon="swapVert"
      label="Reorder watchlist"
      border
      accessibilityHint="Enters reorder mode where you can adjust item positions by swiping up or down when focused on them."
      onPress={() => {
        // Changes the state of the screen below, which is still mounted under the sheet.
        setIsEditing(true);
        onRequestClose();
      }}
    />
    <ContentRow
      icon="addCircle"
      label="Add to watchlist"
      onPress={() => {
        // Closes the sheet, because the new screen opens behind it.
        onRequestClose();
        navigateToAddToWatchlist();
      }}
    />
  </Box>
);
