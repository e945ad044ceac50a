import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const Amount = fullScreen(Route.HYSAWithdrawal_Amount, {
  props: ({ route, navigation }) => ({
    ...route.params,
    // Going back must not find the filled form.
    onSuccess: () =>
      navigation.reset({ index: 0, routes: [{ name: Route.HYSAWithdrawal_Success }] }),
  }),
});

const Success = fullScreen(Route.HYSAWithdrawal_Success, {
  props: ({ closeModal }) => ({ onDone: closeModal }),
});

export function HYSAWithdrawalNavigator({ route }: ScreenProps<Route.AppModal_HYSAWithdrawal>) {
  const { headerPrimary, headerTitleDefault } = useHeaderStyles();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={{
          headerTitle: 'Withdraw',
          headerTitleAlign: 'center',
          headerTitleStyle: headerTitleDefault,
          headerStyle: headerPrimary,
          headerShadowVisible: true,
          headerBackVisible: false,
          gestureEnabled: false,
          headerLeft: () => null,
          headerRight: () => (
            <AppModalCloseButton_Deprecated routeName={Route.AppModal_HYSAWithdrawal} />
          ),
        }}
      >
        <Screen
          name={Route.HYSAWithdrawal_Amount}
          component={Amount}
          initialParams={route.params}
        />
        <Screen name={Route.HYSAWithdrawal_Success} component={Success} />
      </Navigator>
    </OverlayHost>
  );
}
