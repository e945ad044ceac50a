/*
 * Presets the shared header button as a help icon that opens the support chat. The arrow function
 * calls `showSupportChat` without arguments, so no press event reaches it.
 */
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import type { ColorName } from '../tokens/ColorName';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

export const IntercomButton_Deprecated = ({
  color = 'qz-color-icon-default',
}: {
  color?: ColorName;
}) => (
  <ScreenHeaderButton_Deprecated
    icon="helpOutline"
    accessibilityLabel="Get support"
    accessibilityHint="Press to chat with our support team"
    testID="intercom-button"
    hitSlop={4}
    color={color}
    onPress={() => showSupportChat()}
  />
);
