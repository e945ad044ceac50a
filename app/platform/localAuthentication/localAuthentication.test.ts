/*
 * Checks when the Android unlock calls `authenticateAsync` and `cancelAuthenticate`, with the
 * native kit mocked. The tests set `AppState.currentState`, spy on `AppState.addEventListener` and
 * play state changes by calling the newest registered handler. The order of steps counts: the spy
 * must exist before `authenticate` runs, and the handler can be fetched only after the call has
 * registered it.
 */
import { authenticateAsync, cancelAuthenticate } from 'expo-local-authentication';
import { AppState } from 'react-native';
import { localAuthentication } from './localAuthentication.android';

// The Android module builds its lookup tables from both enums while it loads, so they must exist
// here, even without members.
jest.mock('expo-local-authentication', () => ({
  SecurityLevel: {},
  AuthenticationType: {},
  authenticateAsync: jest.fn(async () => ({ success: true })),
  cancelAuthenticate: jest.fn(async () => {}),
}));

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => jest.mocked(authenticateAsync).mockClear());

test('an unlock that starts while the app is in the background waits until the user returns', async () => {
  AppState.currentState = 'background';
  const listen = jest.spyOn(AppState, 'addEventListener');
  const answer = localAuthentication.authenticate({ promptMessage: 'Unlock' });
  const [, announce] = listen.mock.calls.at(-1)!;

  announce('background');
  // Gives pending promise callbacks time to run, so that an unlock that starts too early would be
  // noticed.
  await nextTurn();
  expect(authenticateAsync).not.toHaveBeenCalled();

  announce('active');
  expect(await answer).toEqual({ success: true });
  expect(authenticateAsync).toHaveBeenCalledTimes(1);
});

test.each(['active', 'unknown', null])(
  'an unlock starts immediately if the app state is %s',
  async (state) => {
    AppState.currentState = state as typeof AppState.currentState;
    await localAuthentication.authenticate({ promptMessage: 'Unlock' });
    expect(authenticateAsync).toHaveBeenCalledTimes(1);
  },
);

describe('if the user leaves the app before unlocking it', () => {
  const leaveAndReturn = () => {
    const [, announce] = jest.mocked(AppState.addEventListener).mock.calls.at(-1)!;
    announce('background');
    // Time in the background starts no timer, however long it is. Only 'active' does.
    jest.advanceTimersByTime(60_000);
    expect(cancelAuthenticate).not.toHaveBeenCalled();
    announce('active');
  };

  beforeEach(() => {
    jest.useFakeTimers();
    // The mock keeps its calls between tests, and a cancellation from an earlier one would break
    // the checks for none.
    jest.mocked(cancelAuthenticate).mockClear();
    jest.spyOn(AppState, 'addEventListener');
    AppState.currentState = 'active';
  });
  afterEach(() => jest.useRealTimers());

  test('an unlock is canceled if it still has no result after the user returns to the app', async () => {
    let settle!: (result: { success: false; error: 'user_cancel' }) => void;
    jest
      .mocked(authenticateAsync)
      .mockReturnValueOnce(new Promise((resolve) => (settle = resolve)));
    // `answer` can settle only through this call, so the test would hang if the timer didn't
    // cancel the unlock.
    jest
      .mocked(cancelAuthenticate)
      .mockImplementationOnce(async () => settle({ success: false, error: 'user_cancel' }));
    const answer = localAuthentication.authenticate({ promptMessage: 'Unlock' });
    // Lets `authenticate` get past its wait for visibility and register the handler that
    // `leaveAndReturn` looks up.
    await Promise.resolve();

    leaveAndReturn();
    jest.advanceTimersByTime(1_000);
    expect(await answer).toEqual({ success: false, error: 'user_cancel' });
  });

  test('an unlock on the device’s own PIN page keeps its result after the user returns to the app', async () => {
    let settle!: (result: { success: true }) => void;
    jest
      .mocked(authenticateAsync)
      .mockReturnValueOnce(new Promise((resolve) => (settle = resolve)));
    const answer = localAuthentication.authenticate({ promptMessage: 'Unlock' });
    await Promise.resolve();

    leaveAndReturn();
    settle({ success: true });
    // Must be awaited before the clock moves on, because the timer of 1,000 ms is cleared only
    // once the result has arrived.
    expect(await answer).toEqual({ success: true });
    jest.advanceTimersByTime(60_000);
    expect(cancelAuthenticate).not.toHaveBeenCalled();
  });
});
