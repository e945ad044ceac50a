import { act, renderHook } from '@testing-library/react-native';
import { configureGraphQL, getSessionLink } from '~/graphql/configureGraphQL';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { showAlert } from '~/navigation/helpers/showAlert';
import { resetStoresOnLogout } from '~/state/stores/resetStoresOnLogout';
import { scriptApi } from '~/testing/scriptApi';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { useSavingsTransfer } from './useSavingsTransfer';

jest.mock('~/navigation/helpers/showAlert');
jest.mock('~/navigation/helpers/useBlockSystemBack');
const alerts = jest.mocked(showAlert).mock.calls;

/** Moves money as the service does, once for each user and key, and answers when it is told to. */
function openBank() {
  const moved = new Map<string, number>();
  const fates: ((fate: string) => void)[] = [];
  scriptApi({
    DepositToSavingsPlan: async ({ input }) => {
      const { amount, clientMutationId } = input as { amount: number; clientMutationId: string };
      const key = `${getSessionLink().getUserId()} ${clientMutationId}`;
      const fate = await new Promise<string>((resolve) => fates.push(resolve));
      if (fate === 'refused') return Object.assign(new Error('Who is it?'), { name: 'NOPE' });
      if (fate === 'lost') throw new TypeError('It never arrived');
      const isRepeat = moved.has(key);
      moved.set(key, amount);
      if (fate === 'cut') throw new TypeError('Its answer was lost');
      return { depositToSavingsPlan: { isRepeat, transaction: { _id: '51' } } };
    },
  });
  return { moved, decide: (number: number, fate: string) => fates[number - 1]!(fate) };
}

let logins = 0;
function logIn(userId: string): void {
  endCurrentSession();
  resetStoresOnLogout();
  configureGraphQL({ ...getSessionLink(), getUserId: () => userId });
  createClientForSessionCacheKey(`login ${(logins += 1)}`, false);
}

async function openForm() {
  const options = { type: 'deposit', savingsPlanNodeId: 'p1', onSent: () => {} } as const;
  return (await renderHook(() => useSavingsTransfer(options))).result.current;
}

const [DOUBT, REPEAT, NO] = ['Your deposit may have gone through', 'Already sent', 'Error'];

// "18" deposits that much in a form just opened, "2 cut" has the second request carried out and its
// answer lost, and "again" presses the last alert's "Try Again".
test.each([
  ['two on purpose', '18, 1 yes, 18, 2 yes', [18, 18], []],
  ['sent anew before the first is lost', '18, 18, 2 yes, 1 cut, 18, 3 yes', [18, 18], []],
  ['sent anew before the first arrives', '18, 18, 2 yes, 1 yes', [18], [REPEAT]],
  ['the second lost after the first’s yes', '18, 18, 1 yes, 2 cut, 3 yes', [18], [REPEAT]],
  ['sent anew, and both lost', '18, 18, 1 cut, 2 lost, 18, 3 yes', [18], [DOUBT, DOUBT, REPEAT]],
  ['tried again after a day', '18, 1 cut, day, again, 2 yes', [18], [DOUBT, REPEAT]],
  [
    'tried again after another yes',
    '18, 1 cut, day, 18, 2 yes, again, 3 yes',
    [18, 18],
    [DOUBT, REPEAT],
  ],
  [
    'refused when it is tried again',
    '18, 1 cut, again, 2 refused, ann, 18, 3 yes, 18, 4 yes',
    [18, 18],
    [DOUBT, NO, REPEAT],
  ],
  ['refused, and then another', '18, 1 refused, 18, 2 yes', [18], [NO]],
  [
    'refused while the next is under way',
    '18, 18, 1 refused, 2 cut, 18, 3 yes',
    [18],
    [NO, DOUBT, REPEAT],
  ],
  ['two amounts', '18, 1 cut, 20, 2 yes, 18, 3 yes', [18, 20], [DOUBT, REPEAT]],
  ['another user', '18, 1 cut, ben, 18, 2 yes, ann, 18, 3 yes', [18, 18], [DOUBT, REPEAT]],
  ['left by a log-out', '18, ann, 1 cut, 18, 2 yes', [18], [REPEAT]],
])('the money of deposits: %s', async (_, steps, moved, told) => {
  jest.useFakeTimers();
  alerts.length = 0;
  const bank = openBank();
  logIn('ann');
  for (const step of steps.split(', ')) {
    const [first, fate] = step.split(' ') as [string, string?];
    const form = await openForm();
    await act(async () => {
      if (fate) bank.decide(Number(first), fate);
      else if (first === 'day') jest.setSystemTime(Date.now() + 25 * 3_600_000);
      else if (first === 'again') void alerts.at(-1)![0].buttons![0]!.onPress!();
      else if (Number(first)) void form.transfer(Number(first));
      else logIn(first);
      // The second of two changes of one thing waits a while for the first.
      await jest.advanceTimersByTimeAsync(6000);
    });
  }
  expect([...bank.moved.values()]).toEqual(moved);
  expect(alerts.map(([{ title }]) => title)).toEqual(told);
});
