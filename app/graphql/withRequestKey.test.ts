/*
 * Checks when `withRequestKey` reuses its idempotency key and when it makes a new one. A helper
 * sends a request with a chosen outcome and returns the key that reached `send`, and the tests
 * compare these keys across repeats, corrected amounts, elapsed time and changes of user. The
 * tests share one key store in memory, so each case sends under its own request name.
 */
import { CombinedError } from '@urql/core';
import { resetStoresOnLogout } from '~/state/stores/resetStoresOnLogout';
import { configureGraphQL, getSessionLink } from './configureGraphQL';
import { forgetRequestKeys, hasRequestKey, type LastTry, withRequestKey } from './withRequestKey';

const coded = (code: string) =>
  new CombinedError({ graphQLErrors: [{ message: 'No', extensions: { code } }] });
const lost = new CombinedError({ networkError: new Error('Lost') });

async function keyOf(
  name: string,
  amount: number,
  outcome: () => object,
  lastTry?: LastTry,
): Promise<string> {
  let key = '';
  const send = async ({ clientMutationId }: { clientMutationId: string }) => {
    key = clientMutationId;
    return outcome();
  };
  // A failed outcome rejects here too. It is swallowed because only the key matters, which `send`
  // has noted by then.
  await withRequestKey(name, { amount }, send, lastTry).catch(() => {});
  return key;
}

/**
 * The error is thrown inside the async `send`, so `withRequestKey` gets a rejected promise.
 */
const raise = (error: Error) => () => {
  throw error;
};

test.each([
  ['a success', () => ({ data: {} }), false],
  ['a thrown refusal', raise(coded('VALIDATION_FAILED')), false],
  ['a returned refusal', () => ({ error: coded('VALIDATION_FAILED') }), false],
  ['a thrown network failure', raise(lost), true],
  ['a returned network failure', () => ({ error: lost }), true],
  ['a failure inside the service', raise(coded('INTERNAL_SERVER_ERROR')), true],
])(
  'a repeated request keeps its request key only if its outcome was unknown (here: %s)',
  async (name, outcome, isKept) => {
    const first = await keyOf(name, 100, outcome);
    // Without a shared `lastTry`, another amount is a separate request, even while the first is
    // unconfirmed.
    expect(await keyOf(name, 200, outcome)).not.toBe(first);
    expect((await keyOf(name, 100, outcome)) === first).toBe(isKept);
  },
);

// The second column lists the amounts that a form sends, each with the outcome of its request. In
// the third column, requests with the same letter use the same key.
test.each([
  ['until one succeeds', '100 lost, 200 lost, 300 yes, 100 yes', 'aaab'],
  ['even if a correction is refused', '100 lost, 200 no, 300 yes, 300 yes', 'aaab'],
  ['but not of a refused one', '100 no, 200 lost, 100 yes', 'abb'],
  ['even days later', '100 lost, days, 100 lost, days, 200 yes', 'aaa'],
])(
  'a form that the user corrects and sends again reuses the key of an unconfirmed request, %s',
  async (name, steps, letters) => {
    const outcomes = { yes: () => ({}), no: raise(coded('NO')), lost: raise(lost) };
    const clock = jest.spyOn(Date, 'now');
    // Shared by all steps, like the ref of one open form. In "100 no, 200 lost, 100 yes", the
    // refusal clears it, so 200 gets key b, which the last step takes over as a correction.
    const lastTry = {};
    const keys: string[] = [];
    for (const step of steps.split(', ')) {
      const [amount, outcome] = step.split(' ') as [string, keyof typeof outcomes];
      // 50 hours exceed the key's lifetime of 24, so the stored key has expired and only `lastTry`
      // still carries it.
      if (step === 'days') clock.mockReturnValue(Date.now() + 50 * 3_600_000);
      else keys.push(await keyOf(name, Number(amount), outcomes[outcome], lastTry));
    }
    clock.mockRestore();
    const different = [...new Set(keys)];
    expect(keys.map((key) => 'abc'[different.indexOf(key)]).join('')).toBe(letters);
  },
);

test('a request gets a new key one day after its last try', async () => {
  const clock = jest.spyOn(Date, 'now');
  const sendAt = (hours: number) => {
    clock.mockReturnValue(hours * 3_600_000);
    return keyOf('later', 100, raise(lost));
  };
  const first = await sendAt(0);
  // Each try extends the key's lifetime, because any of the tries may have been carried out.
  expect([await sendAt(20), await sendAt(40)]).toEqual([first, first]);
  // The last try was at hour 40, so the key is now exactly 24 hours old, which no longer counts as
  // alive.
  clock.mockReturnValue(64 * 3_600_000);
  expect(hasRequestKey('later', { amount: 100 })).toBe(false);
  expect(await sendAt(64)).not.toBe(first);
  clock.mockRestore();
});

test('a request key survives its user’s logout, and is deleted with the account', async () => {
  const sendAs = (userId: string) => {
    resetStoresOnLogout();
    configureGraphQL({ ...getSessionLink(), getUserId: () => userId });
    return keyOf('deposit', 100, raise(lost));
  };
  const [anns, bens] = [await sendAs('ann'), await sendAs('ben')];
  expect(bens).not.toBe(anns);
  expect(await sendAs('ann')).toBe(anns);
  // Ann is the current user at this point, so only the keys under her digest are deleted and Ben's
  // remains.
  forgetRequestKeys();
  expect([(await sendAs('ann')) === anns, await sendAs('ben')]).toEqual([false, bens]);
});
