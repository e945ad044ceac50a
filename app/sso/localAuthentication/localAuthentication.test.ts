/*
 * Tests the unlock prompt, the offer to turn on the app lock and the analytics about both. A
 * scripted fake stands in for the device's authentication, while the app's store and the functions
 * under test are real. Each test scripts the device's answers, runs a function, and then checks
 * its result together with the reported statuses, stored state or tracked calls.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { TOGGLE_TOUCH_ID } from '~/api/sessionConstants';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication.fake';
import type { AuthenticationType, EnrolledLevel } from '~/platform/localAuthentication/types';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { loadStore } from '~/state/store/loadStore';
import { challenge } from './challenge';
import { getBiometricType } from './getBiometricType';
import { getSupportedAuthenticationType } from './getSupportedAuthenticationType';
import { presentTouchId } from './presentTouchId';
import { resetFasterLoginTraits } from './resetFasterLoginTraits';
import { setFasterLoginTraits } from './setFasterLoginTraits';
import { showBiometricsEnableScreen } from './showBiometricsEnableScreen';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/analytics/setUserTraits', () => ({ setUserTraits: jest.fn() }));

/**
 * `setImmediate` fires after the pending promise callbacks, which gives work that nobody awaits
 * time to finish.
 */
const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

// The tests share this store, so a state change in one test is still there in the next.
beforeAll(() => loadStore(getStore()));

// Call counts must cover a single test only.
beforeEach(() => {
  localAuthentication.reset();
  jest.clearAllMocks();
});

// The columns are the enrolled level, the sensors, the name shown to the user and the result of
// `getBiometricType`. The last row separates the two functions: an unknown sensor has no name to
// show, but `getBiometricType` looks only at the level.
test.each<[EnrolledLevel, AuthenticationType[], string | null, string | null]>([
  ['none', ['fingerprint'], null, null],
  ['unknown', ['fingerprint'], null, null],
  ['secret', [], 'Passcode', 'Passcode'],
  ['biometricWeak', ['facialRecognition'], 'Face ID', 'Biometrics'],
  ['biometricStrong', ['iris'], 'Face ID', 'Biometrics'],
  ['biometricStrong', ['fingerprint'], 'Fingerprint', 'Biometrics'],
  ['biometricStrong', ['fingerprint', 'facialRecognition'], 'Biometrics', 'Biometrics'],
  ['biometricStrong', ['unknown'], null, 'Biometrics'],
])(
  'with the unlock level %s and the sensors %j, getSupportedAuthenticationType returns %j',
  async (level, types, supported, biometricType) => {
    localAuthentication.script({
      getEnrolledLevel: async () => level,
      getSupportedTypes: async () => types,
    });
    expect(await getSupportedAuthenticationType()).toBe(supported);
    expect(await getBiometricType()).toBe(biometricType);
  },
);

test('simultaneous requests to unlock the app share one prompt', async () => {
  // The fake assigns this when the prompt opens. `challenge` reaches `authenticate` without
  // awaiting anything first, so it is set as soon as the first call returns.
  let answer!: (isPassed: boolean) => void;
  localAuthentication.script({
    authenticate: () =>
      new Promise((resolve) => {
        answer = (isPassed) =>
          resolve(isPassed ? { success: true } : { success: false, error: 'user_cancel' });
      }),
  });
  const first = challenge({ location: 'App' });
  const second = challenge({ location: 'SplashScreen' });
  answer(false);
  expect(await Promise.all([first, second])).toEqual([false, false]);
  expect(trackEvent).toHaveBeenCalledWith('Local Authentication Called Multiple Times', {
    previousLocation: 'App',
    newLocation: 'SplashScreen',
  });
  // The first prompt is over, and `challenge` has cleared its entry, so this call opens a new one.
  const third = challenge({ location: 'SplashScreen' });
  answer(true);
  expect(await third).toBe(true);
  // Three requests make two prompts, because the first two shared one.
  expect(localAuthentication.calls).toHaveLength(2);
});

// The last column is the final status. A rejected prompt ends like a refused one, because
// `challenge` turns the error into a failed result.
test.each([
  ['succeeds', async () => ({ success: true }) as const, true, 'none'],
  ['fails', async () => ({ success: false, error: 'lockout' }) as const, false, 'failed'],
  ['throws an error', () => Promise.reject(new Error('Broken')), false, 'failed'],
])(
  'if the unlock prompt %s, presentTouchId reports “presented” and then the result',
  async (_, authenticate, isPassed, last) => {
    localAuthentication.script({ authenticate });
    const statuses: string[] = [];
    const options = {
      location: 'App',
      onTouchIdStatusChange: (status: string) => statuses.push(status),
    };
    expect(await presentTouchId(options)).toBe(isPassed);
    expect(statuses).toEqual(['presented', last]);
  },
);

// The columns after the name are the enrolled level, whether the user accepts the offer, whether
// the unlock succeeds, the expected outcome and whether the lock ends up on.
test.each<[string, EnrolledLevel, boolean, boolean, string, boolean]>([
  ['stays off if the user declines it', 'biometricStrong', false, true, 'skipped', false],
  [
    'is turned on if the user accepts it and then unlocks the app',
    'biometricStrong',
    true,
    true,
    'enabled',
    true,
  ],
  [
    'stays off if the user accepts it, but cannot unlock the app',
    'biometricStrong',
    true,
    false,
    'skipped',
    false,
  ],
  ['stays off if the device has no unlock method', 'none', true, true, 'not-available', false],
])('the app lock %s', async (_, level, isWanted, isPassed, outcome, isLocked) => {
  // The second row leaves the lock on. Without this reset, the third would return "enabled" at
  // once and never show the offer.
  dispatch({ type: TOGGLE_TOUCH_ID, payload: false });
  localAuthentication.script({
    getEnrolledLevel: async () => level,
    authenticate: async () => (isPassed ? { success: true } : { success: false, error: 'lockout' }),
  });
  // Stands in for the navigator and answers the offer at once by calling the `onContinue` that was
  // passed to the screen.
  navigationRefs.root.current = {
    dispatch: ({ payload }: { payload: { params: { onContinue: (isWanted: boolean) => void } } }) =>
      payload.params.onContinue(isWanted),
  } as never;
  expect(await showBiometricsEnableScreen({ pageName: 'SignUp' })).toBe(outcome);
  const { session, appState } = getStore().getState();
  // The status is "none" even after a failed unlock, because `showBiometricsEnableScreen` resets
  // it.
  expect([session.touchIdEnabled, appState.touchIdStatus]).toEqual([isLocked, 'none']);
});

test('analytics receives the user’s unlock settings only when they change, and never after a logout', async () => {
  const send = async (biometricsEnabled: boolean) => {
    setFasterLoginTraits({ userId: '7', biometricsEnabled });
    await nextTurn();
  };
  // The second call repeats the first and is dropped. The third changes "Biometrics" to "Not
  // Enabled", which makes two reports in all.
  await send(true);
  await send(true);
  await send(false);
  expect(setUserTraits).toHaveBeenCalledTimes(2);
  expect(setUserTraits).toHaveBeenLastCalledWith('7', {
    loginFasterEnabled: 'Not Enabled',
    biometricsMethodAvailable: ['FINGERPRINT'],
    biometricsMethodEnrolled: 'BIOMETRIC',
  });
  // These settings differ from the last ones sent, so only the reset can stop them. It runs while
  // the report is still waiting for the store.
  setFasterLoginTraits({ userId: '7', biometricsEnabled: true });
  resetFasterLoginTraits();
  await nextTurn();
  expect(setUserTraits).toHaveBeenCalledTimes(2);
});
