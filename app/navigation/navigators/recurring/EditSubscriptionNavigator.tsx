/*
 * Shows the edit screen of one subscription as the single page of its own stack. The modal's
 * parameters become the page's initial parameters, and the page picks the subscription's id out of
 * them and adds the callbacks that its screen needs.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const Edit = fullScreen(Route.EditSubscription_EditSubscription, {
  // `bind` keeps `navigation` as `this` when the screen calls the function on its own.
  props: ({ route, navigation, closeModal }) => ({
    subscriptionId: route.params.subscriptionId,
    onClose: closeModal,
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

export function EditSubscriptionNavigator({ route }: ScreenProps<Route.AppModal_EditSubscription>) {
  const header = useBareHeader();
  return (
    <Navigator
      screenOptions={{
        ...header,
      }}
    >
      <Screen
        name={Route.EditSubscription_EditSubscription}
        component={Edit}
        initialParams={route.params}
      />
    </Navigator>
  );
}
