import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { openTestHousehold } from '../../testHousehold.ts';

const create = (name: string) =>
  `mutation { createTransactionTag(input: { tagName: "${name}", clientMutationId: "${name}" }) { transactionTag { id } } }`;

test('a user has at most 50 tags, and a repeated request is none more', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  for (let count = 1; count <= 50; count += 1) await ask(create(`Tag ${count}`));
  assert.equal(await refusal(create('Tag 50')), null);
  assert.equal(await refusal(create('Tag 51')), 'EXCEED_MAXIMUM_COUNT_TRANSACTION_TAGS');
});

test("a transaction's tags stand in the order in which they were put on", async () => {
  const { ask } = openTestHousehold().as('sam');
  const { viewer } = await ask('{ viewer { transactions(first: 1) { edges { node { id } } } } }');
  const transactionId = viewer.transactions.edges[0].node.id;
  const transactionTagIds: string[] = [];
  for (const name of ['Zoo', 'Art']) {
    const { createTransactionTag } = await ask(create(name));
    transactionTagIds.push(createTransactionTag.transactionTag.id);
    const { setTransactionTagsForTransaction } = await ask(
      `mutation ($input: SetTransactionTagsForTransactionInput!) {
        setTransactionTagsForTransaction(input: $input) {
          transaction { transactionTags { id } } } }`,
      { input: { transactionId, transactionTagIds } },
    );
    const { transactionTags } = setTransactionTagsForTransaction.transaction;
    assert.deepEqual(
      transactionTags.map((tag: { id: string }) => tag.id),
      transactionTagIds,
    );
    await setTimeout(2);
  }
});
