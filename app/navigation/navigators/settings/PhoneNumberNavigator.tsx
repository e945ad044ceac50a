/*
 * Lets the user enter a new phone number and then verify it, as a stack of two screens inside a
 * modal. The modal's own parameters start the first screen, and what that screen hands over
 * becomes the parameters of the second.
 */
import { HeaderArrow, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const frame = { statusBarColor: 'gray50' } as const;

const Change = fullScreen(Route.PhoneNumber_Change, {
  frame,
  // Takes `phoneNumber` out of the parameters and passes it as `initialPhoneNumber`, so the screen
  // doesn't receive it under both names.
  props: ({
    route: {
      params: { phoneNumber, ...params },
    },
    navigation,
  }) => ({
    ...params,
    initialPhoneNumber: phoneNumber,
    navigateToPhoneNumberVerify: (verification) =>
      navigation.navigate(Route.PhoneNumber_Verify, verification),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const Verify = fullScreen(Route.PhoneNumber_Verify, {
  frame,
  props: ({ route, navigation }) => ({
    ...route.params,
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

export function PhoneNumberNavigator({ route }: ScreenProps<Route.AppModal_PhoneNumber>) {
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={({ navigation }) => ({
          ...header,
          // On the first screen this stack has nothing to pop, so React Navigation passes `goBack`
          // to the parent, which leaves the modal.
          headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
        })}
      >
        <Screen name={Route.PhoneNumber_Change} component={Change} initialParams={route.params} />
        <Screen name={Route.PhoneNumber_Verify} component={Verify} />
      </Navigator>
    </OverlayHost>
  );
}
