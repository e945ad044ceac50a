import type { HostInstance } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box, Button, Text } from '~/component-library';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { useLogout } from '~/sso/useLogout';

const keepRef = (view: HostInstance | null): void => {
  if (view) navigationRefs.settingsDrawerView.current = view;
};

export function SettingsDrawer() {
  const { onPressLogout } = useLogout();
  return (
    <Box ref={keepRef} flex={1} backgroundColor="qz-color-surface-default">
      <SafeAreaView style={{ flex: 1 }}>
        <Box flex={1} p={3}>
          <Text.HeadingSmall accessibilityRole="header">Settings</Text.HeadingSmall>
        </Box>
        <Box p={3}>
          <Button variant="secondary" label="Log Out" onPress={onPressLogout} />
        </Box>
      </SafeAreaView>
    </Box>
  );
}
