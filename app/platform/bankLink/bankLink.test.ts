/*
 * Runs the real `bankLink` while `openKitWindow` is mocked, so each test decides what the bank
 * window answers. The table covers answers that end a session at once and compares both the
 * callbacks and the reported events. The last test takes the `onLateAnswer` function that `open`
 * handed to the mock and calls it by hand, which plays a result that arrives after `onExit`.
 */
import { waitFor } from '@testing-library/react-native';
import { openKitWindow } from '../kitWindow/openKitWindow';
import { bankLink } from './bankLink';

jest.mock('../kitWindow/openKitWindow', () => ({ openKitWindow: jest.fn() }));

const success = { publicToken: 'p1', metadata: { institution: null, accounts: [] } };
const refused = { error: { errorCode: 'ITEM_LOCKED', errorMessage: 'Locked' }, metadata: {} };

test.each([
  ['a linked bank is reported to `onSuccess` only', { success }, 'HANDOFF', [success], []],
  ['an error at the bank is reported to `onExit` only', { exit: refused }, 'EXIT', [], [refused]],
  [
    'a closed window is reported to `onExit` without an error',
    null,
    'EXIT',
    [],
    [{ metadata: expect.anything() }],
  ],
  [
    'a window without a result is reported to `onExit` as an error',
    {},
    'EXIT',
    [],
    [
      expect.objectContaining({
        error: expect.objectContaining({ errorCode: 'No result returned.' }),
      }),
    ],
  ],
])('end of a bank’s sign-in window: %s', async (_, answer, lastEvent, successes, exits) => {
  jest.mocked(openKitWindow).mockResolvedValue(answer);
  const onEvent = jest.fn();
  const stop = bankLink.subscribe(onEvent);
  const [onSuccess, onExit] = [jest.fn(), jest.fn()];
  bankLink.create({ token: 't1' }).open({ onSuccess, onExit });
  // The second event is the last one of the session. `finish` emits it and runs the callback in
  // the same step, so once both events are there, the callbacks can be checked without waiting
  // again.
  await waitFor(() => expect(onEvent).toHaveBeenCalledTimes(2));
  stop();
  expect(onSuccess.mock.calls.flat()).toEqual(successes);
  expect(onExit.mock.calls.flat()).toEqual(exits);
  expect(onEvent.mock.calls.map(([{ eventName }]) => eventName)).toEqual(['OPEN', lastEvent]);
  expect(new URL(jest.mocked(openKitWindow).mock.lastCall![0].url).searchParams.get('token')).toBe(
    't1',
  );
});

test('a bank’s sign-in page that the user only minimized can still return its result later', async () => {
  jest.mocked(openKitWindow).mockResolvedValue(null);
  const [onSuccess, onExit] = [jest.fn(), jest.fn()];
  bankLink.create({ token: 't1' }).open({ onSuccess, onExit });
  await waitFor(() => expect(onExit).toHaveBeenCalledTimes(1));
  const { url, onLateAnswer } = jest.mocked(openKitWindow).mock.lastCall![0];
  // `open` creates the session id itself, so the address given to the window is where the test can
  // read it.
  const linkSessionId = new URL(url).searchParams.get('linkSessionId');

  const metadata = { ...success.metadata, linkSessionId };
  // None of these late results runs a callback, so `onExit` has still run only once. They are
  // empty, lack the session id, or only report that the user closed the window.
  for (const answer of [null, { success }, { exit: { metadata } }]) onLateAnswer?.(answer);
  expect([onSuccess, onExit].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  // An error with the right session id does count, so `onExit` runs a second time. A success may
  // still follow it.
  onLateAnswer?.({ exit: { ...refused, metadata } });
  expect(onExit).toHaveBeenLastCalledWith({ ...refused, metadata });
  onLateAnswer?.({ success: { ...success, metadata } });
  expect(onSuccess).toHaveBeenCalledWith({ ...success, metadata });
});
