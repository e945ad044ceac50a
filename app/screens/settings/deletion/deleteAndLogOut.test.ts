import { showAlert } from '~/navigation/helpers/showAlert';
import { logOut } from '~/state/slices/session/logOut';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { deleteAndLogOut } from './deleteAndLogOut';

jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('~/state/slices/session/logOut', () => ({ logOut: jest.fn() }));
jest.mock('~/state/store/getState_UNSAFE', () => ({ getState_UNSAFE: jest.fn() }));

const LOST = null;

test.each<[string, [sessionId: string, status: number | null][], isGone: boolean]>([
  ['an expired session', [['a', 401]], false],
  [
    'a lost answer, and nobody left to delete',
    [
      ['b', LOST],
      ['b', 401],
    ],
    true,
  ],
  [
    'a service that broke on its way, twice',
    [
      ['c', 500],
      ['c', LOST],
      ['c', 401],
    ],
    true,
  ],
  [
    'a refusal, then an expired session',
    [
      ['d', LOST],
      ['d', 409],
      ['d', 401],
    ],
    false,
  ],
  [
    'a lost answer of an earlier session',
    [
      ['e', LOST],
      ['f', 401],
    ],
    false,
  ],
])('%s', async (_, tries, isGone) => {
  jest.clearAllMocks();
  const answers: boolean[] = [];
  for (const [sessionId, status] of tries) {
    jest.mocked(getState_UNSAFE).mockReturnValue({ session: { sessionId } } as never);
    globalThis.fetch = async () => {
      if (status === LOST) throw new TypeError('Failed to fetch');
      return new Response('{}', { status });
    };
    answers.push(await deleteAndLogOut(7));
  }
  expect(answers).toEqual(tries.map((__, index) => isGone && index === tries.length - 1));
  expect(logOut).toHaveBeenCalledTimes(isGone ? 1 : 0);
  expect(showAlert).toHaveBeenCalledTimes(tries.length - (isGone ? 1 : 0));
});
