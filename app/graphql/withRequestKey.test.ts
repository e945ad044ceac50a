import { CombinedError } from '@urql/core';
import { withRequestKey } from './withRequestKey';

jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));

const coded = (code: string) =>
  new CombinedError({ graphQLErrors: [{ message: 'No', extensions: { code } }] });
const lost = new CombinedError({ networkError: new Error('Lost') });

async function keyOf(name: string, amount: number, outcome: () => object): Promise<string> {
  let key = '';
  await withRequestKey(name, { amount }, async ({ clientMutationId }) => {
    key = clientMutationId;
    return outcome();
  }).catch(() => {});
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
