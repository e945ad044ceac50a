/*
 * Tests the order in which the back button closes things when an alert lies above the open
 * settings drawer. The real drawer navigator sits in a stack, with mocked tabs as its page and a
 * mocked settings text that reports the drawer's status. Mounted pages store their navigation
 * object in `navigation`, through which the test opens the drawer and the alert.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useDrawerStatus } from '@react-navigation/drawer';
import {
  DrawerActions,
  StackActions,
  useNavigation,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { useAndroidBackButtonNavigation } from '~/navigation/frames/tracking/useAndroidBackButtonNavigation';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { HomeDrawerNavigator } from './HomeDrawerNavigator';

jest.mock('./HomeOrOnboardingNavigator', () => ({ HomeOrOnboardingNavigator: () => <MockTabs /> }));
jest.mock('~/screens/settings/drawer/SettingsDrawer', () => ({
  SettingsDrawer: () => <MockSettings />,
}));

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator<ParamListBase>();

let navigation: AppNavigation;

function Tab({ route }: { route: { name: string } }) {
  useAndroidBackButtonNavigation(false);
  const own = useNavigation<AppNavigation>();
  // The page that mounted last wins, so after the alert opens, `navigation` belongs to the alert.
  // Actions that a page's own navigator can't handle pass up to its parents, which is how a tab
  // can open the drawer or push onto the stack.
  useEffect(() => {
    navigation = own;
  }, [own]);
  return <Text>{`On ${route.name}`}</Text>;
}

const MockSettings = () => <Text>{`Settings are ${useDrawerStatus()}`}</Text>;

/**
 * Starts on the second tab because the tab navigator by default goes back to the first one. A
 * press that wrongly reached the tabs would therefore show "On first".
 */
const MockTabs = () => (
  <Tabs.Navigator initialRouteName="second" screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="first" component={Tab} />
    <Tabs.Screen name="second" component={Tab} />
  </Tabs.Navigator>
);

const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="home" component={HomeDrawerNavigator} />
    <Stack.Screen name="alert" component={Tab} />
  </Stack.Navigator>
);

/**
 * The drawer's animation does not run in tests, so the drawer counts as hidden even when it is
 * open.
 */
const HIDDEN = { includeHiddenElements: true };

test('the back button closes first an alert and then the settings drawer, without switching tabs', async () => {
  const pressBack = watchBackButton();
  await renderScreen(App, { route: Route.App_Main });
  await act(async () => navigation.dispatch(DrawerActions.openDrawer()));
  await screen.findByText('Settings are open', HIDDEN);
  await act(async () => navigation.dispatch(StackActions.push('alert')));
  await pressBack();
  expect(screen.queryByText('On alert')).toBeNull();
  expect(screen.getByText('Settings are open', HIDDEN)).toBeTruthy();
  await pressBack();
  expect(screen.getByText('Settings are closed', HIDDEN)).toBeTruthy();
  expect(screen.getByText('On second')).toBeTruthy();
});
