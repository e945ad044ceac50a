/*
 * Checks that a screen whose code fails to download can be recovered by the user, once inside a
 * tab navigator and once inside a stack. Each host mounts a fresh `onDemand` component around a
 * mocked loader that fails first. The test then presses “Try again” and waits for the text of the
 * loaded screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { onDemand } from '~/utilities/react/onDemand';
import { createStackNavigator } from './createStackNavigator';
import { TabBehindMoreMenu } from './home/tabs/TabBehindMoreMenu';

const Tabs = createBottomTabNavigator();
const Stack = createStackNavigator();

const InTab = ({ component }: { component: ComponentType }) => (
  <Tabs.Navigator
    screenLayout={({ children }) => <TabBehindMoreMenu>{children}</TabBehindMoreMenu>}
  >
    <Tabs.Screen name={Route.Home_Recurring} component={component} />
  </Tabs.Navigator>
);

const InStack = ({ component: Page }: { component: ComponentType }) => (
  <Stack.Navigator>
    <Stack.Screen name={Route.HomeStack_Main}>{() => <Page />}</Stack.Screen>
  </Stack.Navigator>
);

test.each([
  ['tab', InTab],
  ['page', InStack],
])('if the code of a %s fails to load, the user can load it with “Try again”', async (_, Host) => {
  // Silences `console.error`, because React logs each error that an error boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The first call rejects and later calls resolve, so the text can appear only if the retry calls
  // `load` again and doesn't reuse the failed promise.
  const load = jest
    .fn<Promise<ComponentType>, []>()
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
    .mockResolvedValue(() => <Text>What is due</Text>);
  const Screen = onDemand(load);
  await renderScreen(() => <Host component={Screen} />, { route: Route.App_Main });
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('What is due')).toBeTruthy();
  // One failed load plus one retry makes two.
  expect(load).toHaveBeenCalledTimes(2);
});
