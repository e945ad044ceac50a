/*
 * Checks how the store's lock state decides which screen is on top, and how the app lock behaves
 * around launch. A test first fills the store with a signed-in session and the lock flags, because
 * the navigator picks its first route on the first render, and only then renders. Phone
 * authentication and screen capture are fakes that the tests script or read back. Results are read
 * from the navigator's route stack, the visible text and the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { useBiometricCheckAtLaunch } from '~/App/useBiometricCheckAtLaunch';
import { getRefValue } from '~/navigation/helpers/getRefValue';
import { Route } from '~/navigation/helpers/Route';
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication.fake';
import { screenCapture } from '~/platform/screenCapture/screenCapture.fake';
import * as biometrics from '~/sso/localAuthentication/getBiometricType';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { setAppState } from '~/state/slices/appState/setAppState';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { notePlace } from '~/testing/flattening';
import { renderScreen } from '~/testing/renderScreen';
import { logger } from '~/utilities/logger/logger';
import { StartupNavigator } from './StartupNavigator';

jest.mock('./AppNavigator', () => {
  const { OwnWindow, Text } =
    jest.requireActual<typeof import('~/component-library')>('~/component-library');
  const AppNavigator = () => (
    <>
      <Text.LabelSmall>the app</Text.LabelSmall>
      <OwnWindow>
        <Text.LabelSmall>Deposit all the same?</Text.LabelSmall>
      </OwnWindow>
    </>
  );
  return { AppNavigator };
});

/**
 * Gives the route names from bottom to top, or undefined if the navigator has no ref value.
 */
const getRoutes = async () =>
  (await getRefValue('startup'))?.getState().routes.map(({ name }) => name);

test('the splash screen appears when the app is locked, and disappears when it is unlocked', async () => {
  getStore();
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
  // Until the app has started, the splash screen is needed and `Startup_App` is not even
  // registered as a screen.
  dispatch({ type: 'appState/SET_APP_STARTED', payload: true });
  await renderScreen(StartupNavigator, { route: Route.App_Main });
  expect(screen.getByText('the app')).toBeTruthy();
  // The stack holds no splash screen underneath, because the first route was chosen while the app
  // was unlocked.
  expect(await getRoutes()).toEqual([Route.Startup_App]);
  const isAsked = () => screen.queryByText('Deposit all the same?') !== null;
  expect(isAsked()).toBe(true);
  // The locked app is hidden from screen readers, so the query must include hidden elements to
  // find the text in both states.
  const isInPlace = notePlace(() => screen.getByText('the app', { includeHiddenElements: true }));

  await act(async () => {
    // Both changes are needed to lock an app in the foreground: with the lock on but the status
    // 'none', `isSplashNeeded` returns false.
    toggleTouchId(true, 'App', 'app_launch');
    setTouchIdStatus('failed');
  });
  // The splash screen is pushed on top, so the app's route stays in the stack and keeps its state.
  expect(await getRoutes()).toEqual([Route.Startup_App, Route.Startup_Splash]);
  expect(isAsked()).toBe(false);
  // The views around the app's content must stay the same when the lock appears. If they changed,
  // Android would rebuild the content, and a text field would lose the focus.
  expect(isInPlace()).toBe(true);
  // Resetting the status is enough to unlock. The lock itself stays enabled.
  await act(async () => setTouchIdStatus('none'));
  expect(await getRoutes()).toEqual([Route.Startup_App]);
  expect(isAsked()).toBe(true);
});

test('the app hides its content in the task switcher only while the app lock is on', async () => {
  getStore();
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
  toggleTouchId(false, 'App', 'app_launch');
  await renderScreen(StartupNavigator, { route: Route.App_Main });
  // Clears the recorded calls before the change, so the result holds just the first arguments of
  // the calls which that change caused.
  const told = async (change: () => void) => {
    screenCapture.reset();
    await act(async () => change());
    return screenCapture.calls.map(({ args }) => args[0]);
  };
  expect(await told(() => setAppState('active'))).toEqual([false]);
  // Switching the lock on while the app is active must take effect immediately, without a trip to
  // the background.
  expect(await told(() => toggleTouchId(true, 'App', 'app_launch'))).toEqual([true]);
  // No call is expected here: the effect runs again but returns early, which leaves the protection
  // as it was.
  expect(await told(() => setAppState('background'))).toEqual([]);
  // The lock has not changed since the last call, yet the return to the foreground must set the
  // protection again.
  expect(await told(() => setAppState('active'))).toEqual([true]);
});

describe('the app lock at launch', () => {
  // The launch check is a hook outside the navigator, so this component joins them.
  const Launched = () => {
    useBiometricCheckAtLaunch();
    return <StartupNavigator />;
  };
  // `level` is the security level the phone reports, and `isWanted` is whether the user has the
  // app's own lock on. The scripted prompt ends as cancelled, so it cannot unlock the app by
  // itself. Returns the prompt's mock so that a test can count the calls.
  const launch = async (level: 'none' | 'unknown' | 'biometricStrong', isWanted = true) => {
    getStore();
    dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
    dispatch({ type: 'appState/SET_APP_STARTED', payload: true });
    toggleTouchId(isWanted, 'App', 'app_launch');
    const authenticate = jest.fn(async () => ({ success: false, error: 'user_cancel' }) as const);
    localAuthentication.script({ getEnrolledLevel: async () => level, authenticate });
    await renderScreen(Launched, { route: Route.App_Main });
    return authenticate;
  };
  // The last route is the one on top. Without a ref value this is false.
  const isLocked = async () => (await getRoutes())?.at(-1) === Route.Startup_Splash;
  afterEach(() => localAuthentication.reset());

  test('after launch, the app asks for the fingerprint once, and stays locked until a check succeeds', async () => {
    const authenticate = await launch('biometricStrong');
    const button = await screen.findByText('Continue with Fingerprint');
    expect(authenticate).toHaveBeenCalledTimes(1);
    expect(await isLocked()).toBe(true);
    // From here on a check succeeds, so it is the press on the button that unlocks the app.
    localAuthentication.script({ authenticate: async () => ({ success: true }) });
    await fireEvent.press(button);
    await waitFor(async () => expect(await isLocked()).toBe(false));
  });

  test.each(['unknown', 'biometricStrong'] as const)(
    'with its lock off, the app opens immediately on a phone with the security level “%s”',
    async (level) => {
      const authenticate = await launch(level, false);
      await waitFor(async () => expect(await isLocked()).toBe(false));
      expect(getStore().getState().appState.touchIdStatus).toBe('none');
      expect(authenticate).not.toHaveBeenCalled();
    },
  );

  test('the app turns its own lock off and opens if the phone has no lock anymore', async () => {
    const authenticate = await launch('none');
    await waitFor(async () => expect(await isLocked()).toBe(false));
    // The setting itself must be off, not just the splash screen gone, because the app would
    // otherwise count as locked again in the background.
    expect(getStore().getState().session.touchIdEnabled).toBe(false);
    expect(authenticate).not.toHaveBeenCalled();
  });

  // The last column is the expected result twice over: whether the app is still locked, and
  // whether its lock setting is still on.
  test.each([
    ['stays locked if the phone still has a lock', 'biometricStrong', true],
    ['stays locked if the phone’s security level is unknown', 'unknown', true],
    ['opens and turns its own lock off if the phone’s lock was removed', 'none', false],
  ] as const)('after a failed unlock, the app %s', async (_, level, isKept) => {
    await launch('biometricStrong');
    const button = await screen.findByText('Continue with Fingerprint');
    // The level changes between launch and the press, as if the user had changed the phone's
    // settings in the meantime.
    localAuthentication.script({ getEnrolledLevel: async () => level });
    await fireEvent.press(button);
    // Two of the three rows expect that nothing changes, so there is no new state to wait for. A
    // short real delay gives a wrong unlock the time to happen.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect(await isLocked()).toBe(isKept);
    expect(getStore().getState().session.touchIdEnabled).toBe(isKept);
  });

  test.each([
    ['the app stays locked', true, 'failed'],
    ['the app opens if its own lock is off', false, 'none'],
  ])('if the phone does not report its unlock methods, %s', async (_, isWanted, status) => {
    // The failure must be in place before `launch`, because the check starts with the first
    // render. The logger is silenced since an error is expected.
    const failing = jest.spyOn(biometrics, 'getBiometricType').mockRejectedValue(new Error('No'));
    const logged = jest.spyOn(logger, 'error').mockImplementation();
    await launch('biometricStrong', isWanted);
    await waitFor(() => expect(getStore().getState().appState.touchIdStatus).toBe(status));
    expect(await isLocked()).toBe(isWanted);
    failing.mockRestore();
    logged.mockRestore();
  });

  test('the app stays locked if the phone’s security level is unknown, and offers to log out', async () => {
    await launch('unknown');
    await screen.findByText('Continue with Login');
    await fireEvent.press(await screen.findByText('Log out'));
    // Without a session ID the lock no longer counts, whatever `touchIdEnabled` says.
    await waitFor(() => expect(getStore().getState().session.sessionId).toBeNull());
  });
});
