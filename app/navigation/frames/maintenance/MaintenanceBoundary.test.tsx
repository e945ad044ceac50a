/*
 * Runs `MaintenanceBoundary` with a faked API and splash screen. Maintenance is switched on
 * through the store, and the tests then check which of the two screens is visible.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { splash } from '~/platform/splash/splash.fake';
import { enterMaintenanceMode } from '~/state/slices/session/enterMaintenanceMode';
import { renderScreen } from '~/testing/renderScreen';
import { MaintenanceBoundary } from './MaintenanceBoundary';

const App = () => (
  <MaintenanceBoundary>
    <Text>the app</Text>
  </MaintenanceBoundary>
);

/**
 * Waits in real time inside `act`, so that pending promises and the renders they cause are
 * finished before the next check.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 30)));

test('each time that maintenance starts, the maintenance screen stays until a new ping succeeds', async () => {
  // Holds the resolver of the latest ping, so the test decides when the API answers.
  let release: () => void = () => undefined;
  const api = {
    Ping: () =>
      new Promise<object>((resolve) => {
        release = () => resolve({ __typename: 'RootQueryType' });
      }),
  };
  const { service } = await renderScreen(App, { route: Route.App_Main, api });
  for (const episode of [1, 2]) {
    await act(async () => void enterMaintenanceMode());
    await settle();
    expect(screen.getByText('Some changes are happening here')).toBeTruthy();
    // One new ping per episode: the timer's first tick comes after 20 seconds at the earliest. In
    // episode 2, the success from episode 1 must not end maintenance.
    expect(service.requestsOf('Ping')).toHaveLength(episode);
    release();
    await settle();
    expect(screen.getByText('the app')).toBeTruthy();
  }
});

test('an app that starts during maintenance hides the splash screen and shows the maintenance screen', async () => {
  splash.reset();
  await act(async () => void enterMaintenanceMode());
  await renderScreen(App, { route: Route.App_Main });
  await settle();
  expect(screen.getByText('Some changes are happening here')).toBeTruthy();
  expect(splash.calls).toEqual([{ method: 'hide', args: [] }]);
});
