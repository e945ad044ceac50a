import { CombinedError } from '@urql/core';
import { resetStoresOnLogout } from '~/state/stores/resetStoresOnLogout';
import { configureGraphQL, getSessionLink } from './configureGraphQL';
import { forgetRequestKeys, hasRequestKey, withRequestKey } from './withRequestKey';

const coded = (code: string) =>
  new CombinedError({ graphQLErrors: [{ message: 'No', extensions: { code } }] });
const lost = new CombinedError({ networkError: new Error('Lost') });

async function keyOf(
  name: string,
  amount: number,
  outcome: () => object,
  former?: object,
): Promise<string> {
  let key = '';
  const send = async ({ clientMutationId }: { clientMutationId: string }) => {
    key = clientMutationId;
    return outcome();
  };
  await withRequestKey(name, { amount }, send, former).catch(() => {});
  return key;
}

const raise = (error: Error) => () => {
  throw error;
};

test.each([
  ['a yes', () => ({ data: {} }), false],
  ['a raised refusal', raise(coded('VALIDATION_FAILED')), false],
  ['an answered refusal', () => ({ error: coded('VALIDATION_FAILED') }), false],
  ['a raised loss', raise(lost), true],
  ['an answered loss', () => ({ error: lost }), true],
  ['a failure inside the service', raise(coded('INTERNAL_SERVER_ERROR')), true],
])('whether the key is kept after %s', async (name, outcome, isKept) => {
  const first = await keyOf(name, 100, outcome);
  expect(await keyOf(name, 200, outcome)).not.toBe(first);
  expect((await keyOf(name, 100, outcome)) === first).toBe(isKept);
});

test('a correction has the key of what it corrects until one of them is answered', async () => {
  const send = (amount: number, outcome: () => object, former: number) =>
    keyOf('correct', amount, outcome, { amount: former });
  const first = await send(100, raise(lost), 0);
  expect(await send(200, raise(lost), 100)).toBe(first);
  expect(await send(300, () => ({ data: {} }), 200)).toBe(first);
  expect([await send(100, raise(lost), 300), await send(200, raise(lost), 300)]).not.toContain(
    first,
  );
});

test('a day after a lost answer the same request is a new one', async () => {
  const clock = jest.spyOn(Date, 'now');
  const sendAt = (hours: number) => {
    clock.mockReturnValue(hours * 3_600_000);
    return keyOf('later', 100, raise(lost));
  };
  const first = await sendAt(0);
  // Each try may be the one that was carried out.
  expect([await sendAt(20), await sendAt(40)]).toEqual([first, first]);
  clock.mockReturnValue(64 * 3_600_000);
  expect(hasRequestKey('later', { amount: 100 })).toBe(false);
  expect(await sendAt(64)).not.toBe(first);
  clock.mockRestore();
});

test('a key waits for its user through a log-out, and goes with the account', async () => {
  const sendAs = (userId: string) => {
    resetStoresOnLogout();
    configureGraphQL({ ...getSessionLink(), getUserId: () => userId });
    return keyOf('deposit', 100, raise(lost));
  };
  const [anns, bens] = [await sendAs('ann'), await sendAs('ben')];
  expect(bens).not.toBe(anns);
  expect(await sendAs('ann')).toBe(anns);
  forgetRequestKeys();
  expect([(await sendAs('ann')) === anns, await sendAs('ben')]).toEqual([false, bens]);
});
