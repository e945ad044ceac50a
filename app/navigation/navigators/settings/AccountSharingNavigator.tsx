/*
 * Runs account sharing as a stack of two screens, the invitation form and its confirmation. The
 * partner that the form hands over becomes the route parameters of the confirmation, which
 * receives them spread into its props. Both screens share a header whose button closes the modal
 * route around this stack.
 */
import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const Invite = fullScreen(Route.AccountSharing_InviteScreen, {
  props: ({ navigation }) => ({
    // Replaces the form, so that the user can't go back to an invitation that was already sent.
    navigateToAccountSharingInviteConfirmationScreen: (partner) =>
      navigation.replace(Route.AccountSharing_InviteConfirmationScreen, partner),
  }),
});

/**
 * `setOptions` is bound to `navigation` because the screen receives it as a plain prop and calls
 * it without that object.
 */
const Confirmation = fullScreen(Route.AccountSharing_InviteConfirmationScreen, {
  props: ({ route, navigation }) => ({
    ...route.params,
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

export function AccountSharingNavigator() {
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={{
          ...header,
          headerRight: () => (
            <AppModalCloseButton_Deprecated routeName={Route.AppModal_AccountSharing} />
          ),
        }}
      >
        <Screen name={Route.AccountSharing_InviteScreen} component={Invite} />
        <Screen name={Route.AccountSharing_InviteConfirmationScreen} component={Confirmation} />
      </Navigator>
    </OverlayHost>
  );
}
