import { HeaderArrow, useTheme } from '~/component-library';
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
  const { color } = useTheme();
  const { headerTitleStyle } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={{
        headerTitleStyle,
        headerLeft: () => <HeaderArrow direction="left" onPress={() => navigation.goBack()} />,
      }}
    >
      <Screen
        name={Route.CashManagement}
        component={Home}
        options={{
          headerTitle: 'Safe to spend',
          headerStyle: { backgroundColor: color('qz-color-surface-subtle') },
        }}
      />
    </Navigator>
  );
}
