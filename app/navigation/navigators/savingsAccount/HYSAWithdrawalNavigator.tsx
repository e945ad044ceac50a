/*
 * Takes the user from a form for the amount to a page that confirms the withdrawal. The modal's
 * parameters go to the form alone. On success the stack is reset to the second page, which needs
 * no parameters and closes the modal when the user is done.
 */
import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const Amount = fullScreen(Route.HYSAWithdrawal_Amount, {
  // Success is the one way from this page to the next, so the form stays open until its screen
  // calls `onSuccess`.
  props: ({ route, navigation }) => ({
    ...route.params,
    // Removes the form, so that going back can't send it again.
    onSuccess: () =>
      navigation.reset({ index: 0, routes: [{ name: Route.HYSAWithdrawal_Success }] }),
  }),
});

const Success = fullScreen(Route.HYSAWithdrawal_Success, {
  props: ({ closeModal }) => ({ onDone: closeModal }),
});

export function HYSAWithdrawalNavigator({ route }: ScreenProps<Route.AppModal_HYSAWithdrawal>) {
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={{
          ...header,
          headerTitle: 'Withdraw',
          headerTitleAlign: 'center',
          headerShadowVisible: true,
          gestureEnabled: false,
          // Set for the whole stack, so the user can close the modal from both pages.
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
