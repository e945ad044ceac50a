import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const create = (name: string) =>
  `mutation { createTransactionTag(input: { tagName: "${name}", clientMutationId: "${name}" }) { transactionTag { id } } }`;

test('a user has at most 50 tags, and a repeated request is none more', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  for (let count = 1; count <= 50; count += 1) await ask(create(`Tag ${count}`));
  assert.equal(await refusal(create('Tag 50')), null);
  assert.equal(await refusal(create('Tag 51')), 'EXCEED_MAXIMUM_COUNT_TRANSACTION_TAGS');
});
