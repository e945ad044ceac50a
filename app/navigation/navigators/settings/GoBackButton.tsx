/*
 * Draws the header's back arrow with fixed accessibility texts, and leaves to `onPress` where it
 * leads.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';

export const GoBackButton = ({ onPress }: { onPress: () => void }) => (
  <ScreenHeaderButton_Deprecated
    icon="arrowBack"
    accessibilityLabel="Go Back"
    accessibilityHint="Press to navigate back to the previous screen"
    testID="go_back"
    onPress={onPress}
  />
);
