/*
 * Checks that a page which fails inside a stack leaves the user exactly one way out. The first
 * page opens the second as soon as it mounts, and the second throws while rendering. The error
 * page then has to add its own back button only if the header shows none.
 */
import { screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { renderScreen } from '~/testing/renderScreen';
import { createStackNavigator } from './createStackNavigator';

const { Navigator, Screen } = createStackNavigator();

/**
 * Opens the broken page from a page below it, so that there is something to go back to.
 */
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

/**
 * Returns null, as a header does to hide a side. The stack's layout calls these functions and
 * counts only a result other than null as a button.
 */
const none = () => null;
const control = () => <Text>Control</Text>;

// The last value in each row is the expected number of back buttons on the error page itself.
test.each([
  ['the header’s back arrow', { headerLeft: control, headerRight: none }, 0],
  ['the close button in a modal’s header', { headerLeft: none, headerRight: control }, 0],
  ['its own back button, if the header has none', { headerLeft: none, headerRight: none }, 1],
])('a page that fails shows one button to leave it: %s', async (_, header, own) => {
  // Silences `console.error`, because React logs each error that an error boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const Stack = () => (
    <Navigator screenOptions={header}>
      <Screen name={Route.AccountScreen_Main} component={First} />
      <Screen name={Route.AccountScreen_Edit} component={Broken} />
    </Navigator>
  );
  await renderScreen(Stack, { route: Route.HomeStack_AccountScreen });
  // Waits until the second page has opened and failed. Counting earlier could find no button
  // simply because the error page isn't there yet.
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(screen.queryAllByLabelText('Back')).toHaveLength(own);
});
