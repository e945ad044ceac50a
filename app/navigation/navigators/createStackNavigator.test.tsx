import { screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { renderScreen } from '~/testing/renderScreen';
import { createStackNavigator } from './createStackNavigator';

const { Navigator, Screen } = createStackNavigator();

function First({ navigation }: ScreenProps) {
  useEffect(
    () => navigation.navigate(Route.AccountScreen_Edit, { accountNodeId: 'account' }),
    [navigation],
  );
  return null;
}

function Fails(): never {
  throw new Error('The page is broken');
}

const Broken = () => (
  <ErrorBoundary>
    <Fails />
  </ErrorBoundary>
);

const none = () => null;
const control = () => <Text>Control</Text>;

test.each([
  ['of the header', { headerLeft: control, headerRight: none }, 0],
  ['of a modal, whose cross stands at the right', { headerLeft: none, headerRight: control }, 0],
  ['of its own, where the header has none', { headerLeft: none, headerRight: none }, 1],
])('a page that fails keeps one way out: that %s', async (_, header, own) => {
  // React reports what a boundary caught.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const Stack = () => (
    <Navigator screenOptions={header}>
      <Screen name={Route.AccountScreen_Main} component={First} />
      <Screen name={Route.AccountScreen_Edit} component={Broken} />
    </Navigator>
  );
  await renderScreen(Stack, { route: Route.HomeStack_AccountScreen });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(screen.queryAllByLabelText('Back')).toHaveLength(own);
});
