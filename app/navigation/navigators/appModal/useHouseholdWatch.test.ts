/*
 * Drives `useHouseholdWatch` through simulated returns to the app and checks when it switches the
 * household, clears the cache or does neither. The query, the store and both reactions are mocked,
 * and the mocks read the variables below at each call, so a test changes the server's answer by
 * assigning to them. Each test first lets the idle check run, because the first answer only sets
 * the base for later comparisons.
 */
import { act, renderHook } from '@testing-library/react-native';
import { CombinedError } from '@urql/core';
import { AppState, type AppStateStatus } from 'react-native';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { switchHousehold } from '~/navigation/helpers/switchHousehold';
import { changeNetwork } from '~/platform/network/network.fake';
import { clearCache } from '~/state/clearCache';
import { useRedux } from '~/state/store/useRedux';
import { useHouseholdWatch } from './useHouseholdWatch';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/navigation/helpers/switchHousehold');
jest.mock('~/state/clearCache');
jest.mock('~/state/store/useRedux');

/**
 * `userId` has to be truthy, or the hook returns before it sends a query.
 */
const session = { userId: 7, graphQLCacheKey: 0 };
let householdId: string | null;
let partner: object = {};
let isOffline = false;
let changeAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(useRedux).mockImplementation((select) => select({ session } as never));
  jest.mocked(executeGraphQLQuery).mockImplementation(async () => {
    if (isOffline)
      return { error: new CombinedError({ networkError: new Error('Lost') }) } as never;
    const organization = householdId && { id: householdId, ...partner };
    return { data: organization ? { viewer: { organization } } : undefined } as never;
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove() {} } as never;
  });
});
afterEach(() => jest.useRealTimers());

it('if the user’s household changed while the app was in the background, the home screen opens once', async () => {
  householdId = 'own';
  const { rerender } = await renderHook(useHouseholdWatch);
  // The first check waits until the app is idle. Advancing the fake clock lets it run.
  const settle = () => act(async () => jest.advanceTimersByTime(500));
  await settle();

  const comeBack = async (id: string | null) => {
    householdId = id;
    await act(async () => changeAppState('active'));
    return jest.mocked(switchHousehold).mock.calls.length;
  };
  expect(await comeBack('own')).toBe(0);
  // An answer without a household is ignored and "own" stays the known one, so "shared" in the
  // next step still counts as a change.
  expect(await comeBack(null)).toBe(0);
  expect(await comeBack('shared')).toBe(1);
  expect(await comeBack('shared')).toBe(1);

  // The user leaves the shared household in the settings, which switch the household and clear the
  // cache. The hook must not switch a second time.
  householdId = 'own';
  // Stands for a cleared cache. The mocked store notifies nobody, so the hook sees the new key
  // only through the rerender.
  session.graphQLCacheKey += 1;
  await rerender(undefined);
  await settle();
  expect(await comeBack('own')).toBe(1);
});

it('returning to the app reloads all data if a partner shares the household or has just left it', async () => {
  householdId = 'own';
  const secondaryUser = { email: 'partner@example.com' };
  const invited = { secondaryUser, secondaryInviteStatus: 'INVITED' };
  const accepted = { secondaryUser, secondaryInviteStatus: 'ACCEPTED' };
  await renderHook(useHouseholdWatch);
  await act(async () => jest.advanceTimersByTime(500));

  const clearings = [];
  for (partner of [invited, accepted, accepted, {}, {}]) {
    await act(async () => changeAppState('active'));
    clearings.push(jest.mocked(clearCache).mock.calls.length);
  }
  // A pending invitation counts as no partner: 0. An accepted one clears the cache at each return:
  // 1, 2. The first return without the partner clears it once more: 3. After that nothing is
  // shared, and the count stays.
  expect(clearings).toEqual([0, 1, 2, 3, 3]);
  expect(switchHousehold).not.toHaveBeenCalled();
});

it('a check for household changes that fails offline is repeated once the connection returns', async () => {
  householdId = 'own';
  partner = { secondaryUser: { email: 'kim@example.com' }, secondaryInviteStatus: 'ACCEPTED' };
  await renderHook(useHouseholdWatch);
  await act(async () => jest.advanceTimersByTime(500));
  partner = {};
  isOffline = true;
  await act(async () => changeAppState('active'));
  // The failed check returns before it updates what is known, so the repeated one still compares
  // with the former partner.
  expect(clearCache).not.toHaveBeenCalled();
  isOffline = false;
  await act(async () => changeNetwork(true));
  expect(clearCache).toHaveBeenCalledTimes(1);
});
