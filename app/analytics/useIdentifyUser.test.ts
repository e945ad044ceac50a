/*
 * Tests when the hook identifies the user and how it reacts to rejected identity proofs. The
 * session, the identity request and the analytics calls are mocked. The setup captures the
 * listeners that the hook registers, so that a test can change the app's state or report an error
 * by hand. Fake timers control both the delay before the first identification and the time spent
 * in the background.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { messaging } from '~/platform/messaging/messaging.fake';
import type { MessagingAuthenticationError } from '~/platform/messaging/types';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { useRedux } from '~/state/store/useRedux';
import { fetchIdentity } from './fetchIdentity';
import { identify } from './identify';
import { trackEvent } from './trackEvent';
import { useIdentifyUser } from './useIdentifyUser';

jest.mock('~/state/store/getState_UNSAFE');
jest.mock('~/state/store/useRedux');
jest.mock('./fetchIdentity');
jest.mock('./identify');
jest.mock('./trackEvent');

const IDENTITY = { name: 'Ada', email: 'ada@velmor.test', brazeWebToken: 'proof' };

/**
 * The mocked store reads this variable at each call, so a test can sign the user out in the middle
 * of a request by setting it to null.
 */
let userId: number | null;
let changeAppState: (state: AppStateStatus) => void;
let reportError: (error: MessagingAuthenticationError) => void;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  userId = 7;
  const state = () => ({ session: { userId } }) as never;
  jest.mocked(useRedux).mockImplementation((select) => select(state()));
  jest.mocked(getState_UNSAFE).mockImplementation(state);
  jest.mocked(fetchIdentity).mockResolvedValue(IDENTITY);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove() {} } as never;
  });
  messaging.reset();
  messaging.script({
    subscribeToAuthenticationErrors(listener) {
      reportError = listener;
      return () => {};
    },
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Renders the hook and waits, because it identifies the user only after the first screen has
 * appeared.
 */
async function start(): Promise<void> {
  await renderHook(useIdentifyUser);
  await act(async () => jest.advanceTimersByTime(500));
}

it('the app identifies its user at the start, and again after more than 5 minutes in the background', async () => {
  await start();
  expect(jest.mocked(identify).mock.calls).toEqual([[7, IDENTITY]]);

  // Advancing the fake timers also moves Date.now(). At exactly 300,000 ms the count stays at 1,
  // because the hook compares with >, and one millisecond more brings the second call.
  for (const [away, times] of [
    [300_000, 1],
    [300_001, 2],
  ] as const) {
    changeAppState('background');
    jest.advanceTimersByTime(away);
    await act(async () => changeAppState('active'));
    expect(identify).toHaveBeenCalledTimes(times);
  }
});

it('identity data that arrives after the logout is ignored', async () => {
  // Signs the user out while the request is running, so the store holds null when the hook
  // compares it with 7.
  jest.mocked(fetchIdentity).mockImplementation(async () => {
    userId = null;
    return IDENTITY;
  });
  await start();
  expect(identify).not.toHaveBeenCalled();
});

it.each([
  ['7', true],
  ['8', false],
])(
  'if the identity proof of user %s is rejected, it is renewed only if this user is signed in',
  async (failed, isRenewed) => {
    await start();
    // The rejected id is text while the session holds the number 7, so this also covers the
    // conversion before the comparison.
    await act(async () => reportError({ errorCode: 22, reason: 'expired', userId: failed }));
    expect(jest.mocked(trackEvent).mock.calls[0]![1]).toMatchObject({
      for_authenticated_user: isRenewed,
    });
    const proofs = messaging.calls.filter(
      ({ method }) => method === 'setSdkAuthenticationSignature',
    );
    expect(proofs).toHaveLength(isRenewed ? 1 : 0);
  },
);
