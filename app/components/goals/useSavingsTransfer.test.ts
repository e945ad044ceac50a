/*
 * Runs scripted sequences of deposits against a simulated bank, and checks which amounts moved and
 * which alerts appeared. Amounts in the script start transfers, `bank.decide` settles the waiting
 * requests in a chosen order, and logins or clock jumps happen in between. `moved` records what
 * the bank carried out, and `alerts` what the user was told; both start empty in each case.
 */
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

/**
 * Simulates the service, which moves money only once per user and request key. Each request waits
 * until `decide` chooses its outcome.
 */
function openBank() {
  // Has one entry per user and request key. Setting an existing key keeps its position, so a
  // repeat adds nothing: `18, 1 cut, 20, 2 yes, 18, 3 yes` ends as [18, 20].
  const moved = new Map<string, number>();
  const fates: ((fate: string) => void)[] = [];
  scriptApi({
    DepositToSavingsPlan: async ({ input }) => {
      const { amount, clientMutationId } = input as { amount: number; clientMutationId: string };
      // The user is read before the wait, so a login while the request is pending does not change
      // whose deposit it is.
      const key = `${getSessionLink().getUserId()} ${clientMutationId}`;
      const fate = await new Promise<string>((resolve) => fates.push(resolve));
      // A refusal is returned as an error of the API, while a lost request or response throws a
      // `TypeError`. The cases expect different alerts for the two: `NO` and `DOUBT`.
      if (fate === 'refused')
        return Object.assign(new Error('The service refuses the deposit'), { name: 'NOPE' });
      // Thrown before `moved` changes, so no money moves. `cut` throws the same type of error
      // after the change.
      if (fate === 'lost') throw new TypeError('The request was lost');
      // In `18, 18, 2 yes, 1 yes`, both requests carry one key. The second is decided first and is
      // no repeat; the first then finds the key and is one, which leads to the single `REPEAT`
      // alert.
      const isRepeat = moved.has(key);
      moved.set(key, amount);
      if (fate === 'cut') throw new TypeError('The response was lost');
      return { depositToSavingsPlan: { isRepeat, transaction: { _id: '51' } } };
    },
  });
  // Requests count from 1 in the order in which they reached the bank, whoever sent them.
  return { moved, decide: (number: number, fate: string) => fates[number - 1]!(fate) };
}

let logins = 0;
function logIn(userId: string): void {
  endCurrentSession();
  resetStoresOnLogout();
  configureGraphQL({ ...getSessionLink(), getUserId: () => userId });
  // The counter gives each login its own cache key, even if the same user signs in again.
  createClientForSessionCacheKey(`login ${(logins += 1)}`, false);
}

async function openForm() {
  // Every form deposits to the same plan, so transfers differ only in their amount and user.
  const options = { type: 'deposit', savingsPlanNodeId: 'p1', onSent: () => {} } as const;
  return (await renderHook(() => useSavingsTransfer(options))).result.current;
}

const [DOUBT, REPEAT, NO] = ['Your deposit may have gone through', 'Already sent', 'Error'];

// The steps:
// - `18` deposits this amount in a new form.
// - `2 yes` carries out the second request. `2 cut` does so, too, but loses the response.
// - `2 lost` loses the second request itself, and `2 refused` refuses it.
// - `again` presses "Try Again" in the last alert.
// - `day` waits a day, and `ben` signs in as this user.
test.each([
  [
    'after a deposit has succeeded, the user makes an equal one',
    '18, 1 yes, 18, 2 yes',
    [18, 18],
    [],
  ],
  [
    'a deposit is sent twice, only the first response is lost, and a new deposit follows',
    '18, 18, 2 yes, 1 cut, 18, 3 yes',
    [18, 18],
    [],
  ],
  [
    'a deposit is sent again before the first response arrives',
    '18, 18, 2 yes, 1 yes',
    [18],
    [REPEAT],
  ],
  [
    'a deposit is sent twice, and only the second response is lost',
    '18, 18, 1 yes, 2 cut, 3 yes',
    [18],
    [REPEAT],
  ],
  [
    'a deposit is sent twice, both responses are lost, and it is sent again',
    '18, 18, 1 cut, 2 lost, 18, 3 yes',
    [18],
    [DOUBT, DOUBT, REPEAT],
  ],
  [
    'a deposit whose response was lost is tried again after a day',
    '18, 1 cut, day, again, 2 yes',
    [18],
    [DOUBT, REPEAT],
  ],
  [
    'a deposit whose response was lost is tried again after another deposit succeeded',
    '18, 1 cut, day, 18, 2 yes, again, 3 yes',
    [18, 18],
    [DOUBT, REPEAT],
  ],
  [
    'a deposit whose response was lost is refused when it is tried again',
    '18, 1 cut, again, 2 refused, ann, 18, 3 yes, 18, 4 yes',
    [18, 18],
    [DOUBT, NO, REPEAT],
  ],
  ['a deposit is refused, and then sent again', '18, 1 refused, 18, 2 yes', [18], [NO]],
  [
    'a deposit is sent twice, the first request is refused, and the second response is lost',
    '18, 18, 1 refused, 2 cut, 18, 3 yes',
    [18],
    [NO, DOUBT, REPEAT],
  ],
  [
    'a deposit’s response is lost, and the user repeats the deposit after one of another amount',
    '18, 1 cut, 20, 2 yes, 18, 3 yes',
    [18, 20],
    [DOUBT, REPEAT],
  ],
  [
    'a deposit’s response is lost, another user deposits the same amount, and the first user retries',
    '18, 1 cut, ben, 18, 2 yes, ann, 18, 3 yes',
    [18, 18],
    [DOUBT, REPEAT],
  ],
  [
    'the user signs out during a deposit, its response is lost, and the user repeats it',
    '18, ann, 1 cut, 18, 2 yes',
    [18],
    [REPEAT],
  ],
])('deposits never move money twice by accident: %s', async (_, steps, moved, told) => {
  jest.useFakeTimers();
  // Emptied in place, because `alerts` refers to the mock's own array. Clearing the mock would
  // give it a new array and leave this one behind.
  alerts.length = 0;
  const bank = openBank();
  logIn('ann');
  for (const step of steps.split(', ')) {
    const [first, fate] = step.split(' ') as [string, string?];
    // Each step opens a new form, so a repeated `18` can be linked to the earlier one only by
    // state outside the hook.
    const form = await openForm();
    await act(async () => {
      // Must be checked first, because `1 yes` also starts with a number.
      if (fate) bank.decide(Number(first), fate);
      else if (first === 'day') jest.setSystemTime(Date.now() + 25 * 3_600_000);
      else if (first === 'again') void alerts.at(-1)![0].buttons![0]!.onPress!();
      else if (Number(first)) void form.transfer(Number(first));
      else logIn(first);
      // The app delays a deposit by up to 5 seconds while an earlier deposit to the same plan is
      // unanswered.
      await jest.advanceTimersByTimeAsync(6000);
    });
  }
  expect([...bank.moved.values()]).toEqual(moved);
  expect(alerts.map(([{ title }]) => title)).toEqual(told);
});
