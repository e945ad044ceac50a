import type { HostInstance } from 'react-native';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { openSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import type { ColorName } from '../tokens/ColorName';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

interface Props {
  color?: ColorName;
  onPress?: () => void;
}

/** The screen reader comes back here when the drawer closes. */
const keepRef = (view: HostInstance | null): void => {
  if (view) navigationRefs.settingsDrawerButton.current = view;
};

export const SettingsDrawerButton_Deprecated = ({
  color = 'qz-color-icon-alwaysLight',
  onPress = () => void openSettingsDrawer(),
}: Props) => (
  <ScreenHeaderButton_Deprecated
    ref={keepRef}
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
