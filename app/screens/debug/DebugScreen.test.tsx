/*
 * Tests the debug screens through `renderScreen` with scripted API answers and fake updates. They
 * cover four promises: normal users see nothing, a failed section stays contained, the update
 * panel loads lazily, and switching environment logs out of the old one. The helpers open the menu
 * as a test user and press items by their visible text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BASE_ADDRESSES } from '~/config/baseAddresses';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { debug } from '~/navigation/navigators/features/debug';
import { updates } from '~/platform/updates/updates.fake';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { DebugScreen } from './DebugScreen';

jest.mock('~/navigation/helpers/closeAppModal');

const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'user_1', ...fields } });
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
/**
 * `api` is spread last, so a test can add answers or replace the default access answer.
 */
const openMenu = (api: ApiAnswers = {}) =>
  renderScreen(DebugScreen, {
    route: Route.AppModal_Debug,
    api: { DebugAccess: viewer({ admin: false, isTestUser: true }), ...api },
  });

// Loads the screens first, because without a cache, compiling them takes longer than a test may
// run.
beforeAll(() => Promise.all(Object.values(debug).map((load) => load())), 300_000);

// Runs once for each route of the debug navigator, so a newly added route is covered without
// changing this test.
test.each(Object.entries(debug))(
  'the debug screen %s closes for a normal user before it shows anything',
  async (route, load) => {
    const api = { DebugAccess: viewer({ admin: false, isTestUser: false }) };
    const { service } = await renderScreen(await load(), { route: route as Route, api });
    await waitFor(() => expect(closeAppModal).toHaveBeenLastCalledWith(route, expect.any(String)));
    // The pattern matches any non-empty text, so even a heading shown before closing would fail
    // the test.
    expect(screen.queryAllByText(/./)).toEqual([]);
    // The access check must be the sole request; a screen that starts loading its own data for a
    // normal user fails here.
    expect(service.requests.map(({ operationName }) => operationName)).toEqual(['DebugAccess']);
  },
);

test('a failed section of the debug menu does not affect the other sections, and can be loaded again', async () => {
  // Only the fixtures query fails; the SSO section is then opened to show that it still works
  // beside the failed one.
  const { service } = await openMenu({ AvailableFixtures: new Error('Down') });
  await press('Fixtures');
  await screen.findByText('This section didn’t load.');
  await press('SSO Tokens');
  await press('Test Access Token');
  await screen.findByText('There are no SSO tokens on this device');

  // Replaces the failing answer before the retry. The names arrive as b, kitchen_sink, a, and are
  // expected with kitchen_sink first and the others in alphabetical order.
  service.answer({ AvailableFixtures: viewer({ availableFixtures: ['b', 'kitchen_sink', 'a'] }) });
  await press('Try again');
  await screen.findByText('a');
  expect(screen.getAllByText(/^(a|b|kitchen_sink)$/).map(({ children }) => children[0])).toEqual([
    'kitchen_sink',
    'a',
    'b',
  ]);
});

test('the debug menu’s update panel loads data only when opened, and restarts the app after five presses', async () => {
  const count = (name: string) => updates.calls.filter(({ method }) => method === name).length;
  await openMenu();
  await press('Versions');
  await screen.findByText('Disabled in this environment');
  // Opening 'Versions' alone must not touch the updates module; the log is read only after the
  // nested panel is opened.
  expect(updates.calls).toEqual([]);

  await press('Over-the-air Updates');
  // Four presses leave one to go, so the log has been read once and `reload` not at all. The fifth
  // press triggers the restart.
  for (let presses = 0; presses < 4; presses += 1) await press('Restarts');
  await screen.findByText('Press 1 more times to trigger a restart');
  expect([count('readLogEntries'), count('reload')]).toEqual([1, 0]);
  await press('Restarts');
  await screen.findByText('Restarting…');
  await waitFor(() => expect(count('reload')).toBe(1));
});

test('switching to another environment logs the user out of the previous environment', async () => {
  // Gives staging a recognizable host, so that the logout address below can be told apart from it.
  BASE_ADDRESSES.staging.baseClientApiUrl = 'https://staging.test';
  const { opened } = await openMenu();
  await press('Environment & Cohorts');
  await press('Switch to staging');
  await waitFor(() => expect(opened).toHaveLength(1));
  // Switching first opens an alert; its first button is the one that confirms.
  await act(() => (opened[0]!.params as AlertParams).buttons![0]!.onPress!());

  const logouts = jest
    .mocked(fetch)
    .mock.calls.filter(([url]) => (url as string).endsWith('/logout'));
  // Exactly one logout is expected, and not at the staging host: it has to go out before the base
  // address changes.
  expect(logouts).toEqual([[expect.not.stringContaining('staging.test'), expect.anything()]]);
  expect(getCurrentEnvironment()).toBe('staging');
  expect(getStore().getState().session.environmentOverride).toBe('staging');
});
