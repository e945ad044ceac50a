/*
 * Draws the header button for adding a transaction, and leaves the effect of a press to the
 * caller's `onPress`.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';

export const HeaderRightAdd = ({ onPress }: { onPress: () => void }) => (
  <ScreenHeaderButton_Deprecated
    icon="addCircle"
    color="qz-color-icon-alwaysLight"
    accessibilityLabel="Add a transaction"
    accessibilityHint="Press to add a transaction"
    testID="add_transaction"
    onPress={onPress}
  />
);
