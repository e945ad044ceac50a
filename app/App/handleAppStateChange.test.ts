/*
 * Moves the app between the foreground and the background under a controlled clock, then checks
 * the lock status in the store and the number of restarts. `beforeEach` gives each test a
 * signed-in user with the lock enabled, no open prompt and the app in front. The tests then report
 * state changes in the order a phone would, and advance `now` between them to set the length of
 * the absence. The store and the clock are shared, so the setup undoes what an earlier test
 * changed.
 */
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication.fake';
import { timeZone } from '~/platform/timeZone/timeZone.fake';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import {
  setAndroidDeserveBackground,
  setAndroidMiscBackground,
  setAndroidPlaidBackground,
} from '~/state/slices/appState/setAndroidBackground';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { restartApp } from '~/startup/restartApp';
import { handleAppStateChange } from './handleAppStateChange';

// Also covers the dynamic import in `handleAppStateChange`, so a restart is only counted and not
// carried out.
jest.mock('~/startup/restartApp');

const MINUTE = 60_000;

const status = () => getStore().getState().appState.touchIdStatus;

const signIn = (session: string | null) =>
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session, userId: 1 } });

/**
 * Carries over from test to test, which is harmless because only the difference between leaving
 * and returning counts.
 */
let now = Date.parse('2026-03-29T01:30:00Z');

beforeEach(() => {
  // Reads `now` at each call, so a test changes the time just by assigning to it.
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  getStore();
  signIn('session_1');
  // One case below disables the lock, so it has to be enabled again here.
  toggleTouchId(true, 'test', 'user_toggle');
  // Leaves the unlock prompt unanswered, so that the lock keeps its status.
  localAuthentication.script({ authenticate: () => new Promise(() => undefined) });
  setTouchIdStatus('none');
  handleAppStateChange('active');
});

test.each([
  ['is unlocked after a short visit to another app', 3, {}, 'none'],
  ['is locked after a longer absence', 4, {}, 'presented'],
  ['is locked if the clock was set back in the meantime', -60, {}, 'presented'],
  ['is unlocked after a visit of up to an hour to the user’s bank', 50, { isAtBank: true }, 'none'],
  [
    'is locked after a visit of more than an hour to the user’s bank',
    61,
    { isAtBank: true },
    'presented',
  ],
  ['is unlocked if the user has disabled the lock', 600, { isUnlocked: true }, 'none'],
])('when the user returns, the app %s (%i minutes)', (_, minutes, how, expected) => {
  const { isAtBank, isUnlocked } = how as { isAtBank?: boolean; isUnlocked?: boolean };
  if (isUnlocked) toggleTouchId(false, 'test', 'user_toggle');
  // The flag has to be set before the return, which reads it once and then clears it.
  if (isAtBank) setAndroidPlaidBackground(true);
  // Collects the lock status at each store update while the app is active. If the app became
  // active before it was locked, `none` would appear here beside `presented`.
  const seen: string[] = [];
  const stop = getStore().subscribe(() => {
    const { appState } = getStore().getState();
    if (appState.state === 'active') seen.push(appState.touchIdStatus);
  });
  for (const half of [1, 2]) {
    // Reports `background` twice, as some phones do. The absence must still count from the first
    // report.
    handleAppStateChange('background');
    // With 4 minutes, the two halves add up to 240,000 ms, which is over the limit of 180,000.
    // Counting from the second report would give only 120,000 and leave the app unlocked. With 3
    // minutes the absence equals the limit, which does not lock.
    now += (minutes * MINUTE) / 2;
    if (half === 1) handleAppStateChange('inactive');
  }
  handleAppStateChange('active');
  stop();
  expect(status()).toBe(expected);
  expect(new Set(seen)).toEqual(new Set([expected]));
});

test.each([
  ['a bank’s app', setAndroidPlaidBackground],
  ['a partner’s app', setAndroidDeserveBackground],
  ['another app', setAndroidMiscBackground],
])(
  'a 50-minute visit to %s does not lock the app, but leaving the app again for 50 minutes does',
  (_, handOver) => {
    const leave = (minutes: number) => {
      handleAppStateChange('background');
      now += minutes * MINUTE;
      handleAppStateChange('active');
      return status();
    };
    handOver(true);
    // The first return clears the flag, so the same 3,000,000 ms are measured against one hour the
    // first time and against three minutes the second time.
    expect([leave(50), leave(50)]).toEqual(['none', 'presented']);

    // The visit to another app ends before the sign-in, so the next long absence must lock the app.
    signIn(null);
    // While the status is `presented`, a report of `background` is ignored, so the next absence
    // would not be timed.
    setTouchIdStatus('none');
    handOver(true);
    leave(1);
    signIn('session_1');
    expect(leave(50)).toBe('presented');
  },
);

test.each(['loading', 'presented'] as const)(
  'answering an unlock prompt late does not lock the app again (status of the prompt: %s)',
  (asked) => {
    setTouchIdStatus(asked);
    // The prompt is open, so no departure time is stored. The return then counts as an absence of
    // 0 ms, although 10 minutes pass.
    handleAppStateChange('background');
    now += 10 * MINUTE;
    setTouchIdStatus('none');
    handleAppStateChange('active');
    expect(status()).toBe('none');
  },
);

test.each<[string, Record<string, boolean>, number]>([
  ['restarts if the time zone has changed', { hasChanged: true }, 1],
  ['does not restart in the same time zone', { hasChanged: false }, 0],
  [
    'does not restart after a visit to a bank, even in a new time zone',
    { hasChanged: true, isAtBank: true },
    0,
  ],
  [
    'does not restart while nobody is signed in, even in a new time zone',
    { hasChanged: true, isSignedOut: true },
    0,
  ],
])('when the user returns, the app %s', async (_, how, restarts) => {
  const { hasChanged, isAtBank = false, isSignedOut } = how;
  jest.mocked(restartApp).mockClear();
  timeZone.script({ hasChanged: () => hasChanged! });
  if (isSignedOut) signIn(null);
  handleAppStateChange('background');
  setAndroidPlaidBackground(isAtBank);
  handleAppStateChange('active');
  // The restart begins after an asynchronous import, so even the cases that expect none must wait
  // before they count.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(restartApp).toHaveBeenCalledTimes(restarts);
  timeZone.reset();
});
