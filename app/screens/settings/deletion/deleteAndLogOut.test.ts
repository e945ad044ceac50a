/*
 * Checks how `deleteAndLogOut` reads a 401 after different histories of lost and refused requests.
 * Each case is a series of presses on the delete button, with the session and the server's answers
 * for each press. A fake `fetch` plays the answers in order, while the real retry and deletion
 * code runs.
 */
import { showAlert } from '~/navigation/helpers/showAlert';
import { logOut } from '~/state/slices/session/logOut';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { deleteAndLogOut } from './deleteAndLogOut';

// Lets the retry go ahead without a real delay.
jest.mock('~/utilities/timing/sleep', () => ({ sleep: async () => undefined }));
jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('~/state/slices/session/logOut', () => ({ logOut: jest.fn() }));
jest.mock('~/state/store/getState_UNSAFE', () => ({ getState_UNSAFE: jest.fn() }));

/**
 * Stands for a request without a response; the fake `fetch` throws for it, as the real one does on
 * a network failure.
 */
const LOST = null;

type Press = [sessionId: string, ...answers: (number | null)[]];

// The module remembers a session between calls and also between cases, so each case uses session
// ids of its own.
test.each<[string, Press[], isGone: boolean]>([
  [
    'a 401 at the first attempt means that the session has expired, not that the account is deleted',
    [['a', 401]],
    false,
  ],
  ['a 401 after a lost response means that the account is deleted', [['b', LOST, 401]], true],
  [
    'if there is no response, the request to delete the account is sent again',
    [['c', LOST, 200]],
    true,
  ],
  [
    'a 401 means that the account is deleted if an earlier attempt got no response',
    [
      ['d', 500, LOST],
      ['d', 401],
    ],
    true,
  ],
  [
    'a 401 after the service refused the deletion means that the session has expired',
    [
      ['e', LOST, 409],
      ['e', 401],
    ],
    false,
  ],
  [
    'after a lost response in an earlier session, a 401 does not mean that the account is deleted',
    [
      ['f', LOST, LOST],
      ['g', 401],
    ],
    false,
  ],
])('outcome of an account deletion: %s', async (_, presses, isGone) => {
  jest.clearAllMocks();
  const outcomes: boolean[] = [];
  for (const [sessionId, ...answers] of presses) {
    jest.mocked(getState_UNSAFE).mockReturnValue({ session: { sessionId } } as never);
    globalThis.fetch = async () => {
      const status = answers.shift();
      if (!status) throw new TypeError('Failed to fetch');
      return new Response('{}', { status });
    };
    outcomes.push(await deleteAndLogOut(7));
    // Fails if fewer requests were sent than the case lists, such as when a retry is left out.
    expect(answers).toEqual([]);
  }
  // Only the last press can succeed. Case `d` expects false, then true.
  expect(outcomes).toEqual(presses.map((__, index) => isGone && index === presses.length - 1));
  expect(logOut).toHaveBeenCalledTimes(isGone ? 1 : 0);
  // Each failed press shows one alert: two presses with a deletion at the end give one.
  expect(showAlert).toHaveBeenCalledTimes(presses.length - (isGone ? 1 : 0));
});
