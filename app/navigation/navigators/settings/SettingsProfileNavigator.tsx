/*
 * Hosts the profile and its password screen in a stack of their own inside the home stack. A
 * link's parameters arrive on the outer route, so they are handed to the inner profile screen by a
 * render function. There, the action `delete` turns into the prop `initiateDelete`, and the action
 * is cleared from the outer route once the user leaves.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';
import { GoBackButton } from './GoBackButton';

const { Navigator, Screen } = createStackNavigator();

/**
 * `initiateDelete` is true only for the action `delete`. Without parameters, or after the action
 * was cleared, it is false.
 */
const Main = fullScreen(Route.SettingsProfile_Main, {
  props: ({ route, navigation }) => ({
    initiateDelete: route.params?.action === 'delete',
    navigateToSettingsProfileVelmorPassword: (params) =>
      navigation.navigate(Route.SettingsProfile_VelmorPassword, params),
    navigateToAddIncome: () => void openModal(Route.AppModal_ManualIncome),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const Password = fullScreen(Route.SettingsProfile_VelmorPassword, {
  props: ({ route, navigation }) => ({
    route,
    // Goes to the profile by name, whatever lies on top of it in this stack.
    popToTop: () => navigation.popTo(Route.SettingsProfile_Main),
  }),
});

export function SettingsProfileNavigator({
  route: { params },
  navigation: homeStack,
}: ScreenProps<Route.HomeStack_SettingsProfile>) {
  // Removes the link's `action` when the user leaves the profile, so that the same link works again
  // later.
  const action = params?.action;
  // The inner function is the cleanup, which runs when the outer route loses focus or unmounts.
  // Opening the password screen doesn't trigger it, because the outer route stays focused.
  // `useCallback` is needed: with a new function on each render, the cleanup would run at the next
  // render and clear the action too early.
  useFocusEffect(
    useCallback(
      () => () => action && homeStack.setParams({ action: undefined }),
      [action, homeStack],
    ),
  );
  const header = useBareHeader();
  const { headerPrimary, headerSecondary, headerTertiary } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={({ navigation }) => ({
        ...header,
        headerTitleAlign: 'center',
        headerStyle: headerSecondary,
        // From the password screen this returns to the profile. On the profile, the inner stack
        // has nothing to pop, so the home stack handles it.
        headerLeft: () => <GoBackButton onPress={() => navigation.goBack()} />,
      })}
    >
      <Screen
        name={Route.SettingsProfile_Main}
        options={{ headerTitle: 'Profile', headerStyle: headerTertiary, headerShadowVisible: true }}
      >
        {/* Passes on the parameters of the route `HomeStack_SettingsProfile`, because links set
            them there and not on this inner screen. */}
        {({ route, navigation }) => <Main route={{ ...route, params }} navigation={navigation} />}
      </Screen>
      <Screen
        name={Route.SettingsProfile_VelmorPassword}
        component={Password}
        options={{ headerStyle: headerPrimary }}
      />
    </Navigator>
  );
}
