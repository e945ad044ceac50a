import { Route } from '~/navigation/helpers/Route';
import { SkipButton } from '~/screens/accounts/linkedAccounts/encourageToLink/SkipButton';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * The frame of the flow's pages. Disables the back button, so that the user can leave only with the
 * flow's own buttons.
 */
const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
  disableAndroidBackButton: true,
} as const;

const UnlinkedCheckingAccounts = fullScreen(Route.EncourageToLinkAccount_UnlinkedCheckingAccounts, {
  frame,
  props: ({ navigation }) => ({
    navigateToSuccess: () => navigation.navigate(Route.EncourageToLinkAccount_LinkSuccess),
  }),
});

const LinkSuccess = fullScreen(Route.EncourageToLinkAccount_LinkSuccess, {
  frame,
  props: ({ navigation }) => ({ setNavigationOptions: navigation.setOptions.bind(navigation) }),
});

/** Asks a user whose checking account has lost its connection to link it again. */
export function EncourageToLinkAccountNavigator() {
  const header = useBareHeader();
  return (
    <Navigator
      screenOptions={{
        ...header,
        gestureEnabled: false,
      }}
    >
      <Screen
        name={Route.EncourageToLinkAccount_UnlinkedCheckingAccounts}
        component={UnlinkedCheckingAccounts}
        options={{ headerRight: SkipButton }}
      />
      <Screen name={Route.EncourageToLinkAccount_LinkSuccess} component={LinkSuccess} />
    </Navigator>
  );
}
