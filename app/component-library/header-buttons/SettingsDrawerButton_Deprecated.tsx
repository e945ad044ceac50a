import { openSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import { useViewRef } from '~/navigation/helpers/useViewRef';
import type { ColorName } from '../tokens/ColorName';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

interface Props {
  color?: ColorName;
  onPress?: () => void;
}

export const SettingsDrawerButton_Deprecated = ({
  color = 'qz-color-icon-alwaysLight',
  onPress = () => void openSettingsDrawer(),
}: Props) => (
  <ScreenHeaderButton_Deprecated
    // When the settings drawer closes, it uses this name to request the focus for the button.
    ref={useViewRef('settingsDrawerButton')}
    icon="settingsGear"
    ml={1}
    accessibilityLabel="Settings Menu"
    accessibilityHint="Press to open the Settings menu"
    testID="settings_menu_button"
    hitSlop={4}
    color={color}
    onPress={onPress}
  />
);
