/*
 * Hosts the appearance settings as a stack with a single screen, inside the providers that animate
 * a change of appearance. The header takes its color from the current theme, and its own back
 * button replaces the native one so that a press can be tracked. Since the stack holds one screen,
 * going back leaves the whole navigator.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { useTheme } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { AppearanceAnimationProvider } from '~/screens/settings/appearance/AppearanceAnimationProvider';
import { AppearanceSurface } from '~/screens/settings/appearance/AppearanceSurface';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';
import { GoBackButton } from './GoBackButton';

const { Navigator, Screen } = createStackNavigator();

const Main = fullScreen(Route.SettingsAppAppearance_Main);

export function SettingsAppAppearanceNavigator() {
  const { headerTransparent, headerTitleDefault } = useHeaderStyles();
  // Read during render, so the header gets the new color when the theme changes while this screen
  // is open.
  const surface = useTheme().color('qz-color-surface-default');
  const theme = useColorSchemeSetting();
  return (
    <AppearanceAnimationProvider>
      <AppearanceSurface>
        <Navigator
          screenOptions={({ navigation }) => ({
            headerTitle: 'App Appearance',
            headerTitleAlign: 'center',
            // Without a color, the stack's own background would show behind the header.
            headerStyle: { ...headerTransparent, backgroundColor: surface },
            headerTitleStyle: headerTitleDefault,
            headerBackVisible: false,
            headerLeft: () => (
              <GoBackButton
                onPress={() => {
                  // Records the setting in force when the user leaves, which may differ from the
                  // one they arrived with. Tracked before `goBack`, which takes this screen away.
                  trackEvent('App Appearance Back Pressed', { theme });
                  navigation.goBack();
                }}
              />
            ),
          })}
        >
          <Screen name={Route.SettingsAppAppearance_Main} component={Main} />
        </Navigator>
      </AppearanceSurface>
    </AppearanceAnimationProvider>
  );
}
