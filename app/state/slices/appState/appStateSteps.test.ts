/*
 * Runs the app-state actions against the real store, while analytics, native and network calls are
 * mocked. The tests share that one store, so each must set the values it depends on or rely on
 * what earlier tests left. The last test begins signed out and signs in halfway, which makes its
 * call counts depend on the order of its steps.
 */
import { setAnalyticSessionIdInCache } from '~/analytics/analyticSessionId';
import { identify } from '~/analytics/identify';
import { setAnalyticSessionId } from '~/analytics/setAnalyticSessionId';
import { fetchCohorts } from '~/experiments/fetchCohorts';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';

import { dispatch } from '../../store/dispatch';
import { getStore } from '../../store/getStore';
import { setAppStarted } from './setAppStarted';
import { setAppState } from './setAppState';

// Jest moves these calls above the imports, so the modules under test already receive the mocks.
jest.mock('~/analytics/analyticSessionId', () => ({ setAnalyticSessionIdInCache: jest.fn() }));
jest.mock('~/analytics/identify', () => ({ identify: jest.fn() }));
jest.mock('~/experiments/fetchCohorts', () => ({ fetchCohorts: jest.fn(async () => {}) }));
jest.mock('./fetchBottomTabBarConfig', () => ({
  fetchBottomTabBarConfig: jest.fn(async () => {}),
}));
jest.mock('../session/fetchPushEnabledStatus', () => ({
  fetchPushEnabledStatus: jest.fn(async () => {}),
}));
jest.mock('~/platform/nativeModule/CarvolinManager', () => ({
  CarvolinManager: { handleSessionAuthenticated: jest.fn(), handleSessionInvalidated: jest.fn() },
}));

/**
 * Taken before any test dispatches, so `analyticSessionId` is the one the store began with.
 */
const { appState: initial } = getStore().getState();

test('setting the same app state twice does not overwrite `previousState`', () => {
  setAppState('active');
  setAppState('background');
  // `setAppState` must ignore this repeat. If it were stored, `previousState` would become
  // 'background'.
  setAppState('background');
  expect(getStore().getState().appState).toMatchObject({
    state: 'background',
    previousState: 'active',
  });
});

// The two rows lie on either side of the limit: an age of exactly 600,000 ms still belongs to the
// old session, and one millisecond more starts a new one.
test.each([
  [600_000, false],
  [600_001, true],
])('an analytics session ends when it is more than ten minutes old (age: %p ms)', (age, isOver) => {
  // Restores the session's start, so that each row measures its age from the same moment.
  dispatch({ type: 'appState/SET_ANALYTIC_SESSION_ID', payload: initial.analyticSessionId });
  const now = initial.analyticSessionId + age;
  // With a frozen clock, the ID of a new session can be compared exactly with `now`.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  setAnalyticSessionId();
  clock.mockRestore();
  const expected = isOver ? now : initial.analyticSessionId;
  expect(getStore().getState().appState.analyticSessionId).toBe(expected);
  // The cache receives the ID in both cases, also when the session goes on.
  expect(setAnalyticSessionIdInCache).toHaveBeenLastCalledWith(expected);
});

test('the app starts with or without a signed-in user, even if an analytics service fails', () => {
  setAppStarted();
  // Nobody has signed in yet, so `announceSession` returns before it requests any variants.
  expect(CarvolinManager.handleSessionInvalidated).toHaveBeenCalledTimes(1);
  expect(fetchCohorts).not.toHaveBeenCalled();
  expect(getStore().getState().appState.appStarted).toBe(true);

  dispatch({ type: 'session/LOGIN_EMAIL_COMPLETE', payload: { session: 'session-1', userId: 7 } });
  // Only the next call throws, so the second start below gets past `identify`.
  jest.mocked(identify).mockImplementationOnce(() => {
    throw new Error('no service');
  });
  expect(() => setAppStarted()).not.toThrow();
  setAppStarted();
  // The native module gets the user's ID as a string, `identify` gets the number.
  expect(CarvolinManager.handleSessionAuthenticated).toHaveBeenLastCalledWith('session-1', '7');
  expect(identify).toHaveBeenLastCalledWith(7, {});
  // The first signed-in start threw in `identify`, before the variants were requested, so only the
  // second one counts.
  expect(fetchCohorts).toHaveBeenCalledTimes(1);
});
