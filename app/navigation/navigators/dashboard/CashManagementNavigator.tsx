/*
 * Wraps the "Safe to spend" page in a stack of its own, which gives it a header with a title and a
 * back arrow.
 */
import { HeaderArrow } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const Home = fullScreen(Route.CashManagement, {
  frame: { statusBarColor: 'qz-color-surface-subtle' },
});

export function CashManagementNavigator({ navigation }: ScreenProps) {
  const { headerTitleDefault, headerSurfaceSubtle } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={{
        headerTitleStyle: headerTitleDefault,
        // Uses the navigation object from the props, which belongs to the surrounding navigator.
        // This stack has a single page, so there is nothing within it to go back to.
        headerLeft: () => <HeaderArrow direction="left" onPress={() => navigation.goBack()} />,
      }}
    >
      <Screen
        name={Route.CashManagement}
        component={Home}
        options={{
          headerTitle: 'Safe to spend',
          headerStyle: headerSurfaceSubtle,
        }}
      />
    </Navigator>
  );
}
