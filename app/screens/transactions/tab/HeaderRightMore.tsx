/*
 * Draws the header button for further options, and leaves the effect of a press to the caller's
 * `onPress`.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';

export const HeaderRightMore = ({ onPress }: { onPress: () => void }) => (
  <ScreenHeaderButton_Deprecated
    icon="moreHoriz"
    color="qz-color-icon-alwaysLight"
    accessibilityLabel="More options"
    accessibilityHint="Press get a list of more options"
    testID="more_options"
    onPress={onPress}
  />
);
