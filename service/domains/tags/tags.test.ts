/*
 * Tests tags through GraphQL requests against a test household: the limit on their number, the
 * rules for names, undoing a batch, and display order. The first two tests start with a newly
 * added user, the others with the sample user, whose tags and transactions they rely on.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { openTestHousehold } from '../../testHousehold.ts';

/**
 * The name doubles as `clientMutationId`, so sending the same name twice repeats the same request.
 */
const create = (name: string) =>
  `mutation { createTransactionTag(input: { tagName: "${name}", clientMutationId: "${name}" }) { transactionTag { id } } }`;

test('a user can have at most 50 tags', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  for (let count = 1; count <= 50; count += 1) await ask(create(`Tag ${count}`));
  // This repeats a request that already succeeded, so it must pass although the limit is reached.
  // Tag 51 is a new request and must fail.
  assert.equal(await refusal(create('Tag 50')), null);
  assert.equal(await refusal(create('Tag 51')), 'EXCEED_MAXIMUM_COUNT_TRANSACTION_TAGS');
});

test('an edited tag may keep its name and color, but not take the name of another tag', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  const { createTransactionTag } = await ask(
    'mutation { createTransactionTag(input: { tagName: "Trip", color: "#D03560" }) { transactionTag { id } } }',
  );
  await ask(create('Zoo'));
  const edit = (tagName: string) =>
    `mutation { updateTransactionTag(input: { transactionTagId: "${createTransactionTag.transactionTag.id}", tagName: "${tagName}" }) {
      transactionTag { tagName colors { base } } } }`;
  // The edit sends no color, so the color given at creation has to survive. The second name
  // differs from the first only in case.
  for (const tagName of ['Trip', 'trip'])
    assert.deepEqual((await ask(edit(tagName))).updateTransactionTag, {
      transactionTag: { tagName, colors: { base: '#D03560' } },
    });
  for (const tagName of ['zoo', 'tax deductible'])
    assert.equal(await refusal(edit(tagName)), 'VALIDATION_FAILED');
});

test('undoing the removal of a transaction’s tags does not bring back a tag that was deleted since', async () => {
  const { as, db } = openTestHousehold('2027-03-31');
  const { ask } = as('sam');
  const { viewer } = await ask('{ viewer { transactions(first: 1) { edges { node { id } } } } }');
  const { id } = viewer.transactions.edges[0].node;
  // Replaces all tags of the chosen transaction and returns the batch reference needed for the
  // undo.
  const tag = async (tagIds: string[]) =>
    (
      await ask(
        `mutation ($ids: [ID!]!, $tagIds: [ID!]!) {
          setTransactionTagsForTransactions(input: { transactionIds: $ids, transactionTagIds: $tagIds }) {
            batchReference transactions { transactionTags { id } } } }`,
        { ids: [id], tagIds },
      )
    ).setTransactionTagsForTransactions;
  const before = ['tag_sam_home-project', 'tag_standard_tax_deductible'];
  // Moves the existing links to before 2001, so that a tag counts as recently used below only if
  // it was added after this step.
  db.exec("UPDATE transaction_tags SET applied_at = '2000-01-01'");
  await tag(['tag_sam_kids', ...before]);
  // A tag that is used again after a long time counts as recently used.
  const used = await ask(`{ viewer { recentlyUsedTags(endOfRecencyPeriod: "2001-01-01") {
    edges { node { id } } } } }`);
  assert.match(JSON.stringify(used), /tag_sam_kids/);
  const { batchReference, transactions } = await tag([]);
  assert.deepEqual(transactions, [{ transactionTags: [] }]);

  // Mutation fields run one after the other, so the tag is already deleted when the undo starts.
  // The undo must restore the other two tags and leave this one out.
  const { deleted, undone } = await ask(`mutation {
    deleted: deleteTransactionTag(input: { transactionTagId: "tag_sam_kids" }) { deletedId }
    undone: undoRecentTransactionTagBatch(input: { batchReference: "${batchReference}" }) {
      transactions { transactionTags { id } } } }`);
  assert.equal(deleted.deletedId, 'tag_sam_kids');
  assert.deepEqual(
    undone.transactions[0].transactionTags.map((one: { id: string }) => one.id).sort(),
    before,
  );
  // `removeTag` also deletes watch list entries that point to the tag. The four remaining entries
  // must not be affected.
  const watched = await ask('{ viewer { watchListItems { id } } }');
  assert.equal(watched.viewer.watchListItems.length, 4);
});

test('a transaction shows its tags in the order in which they were added', async () => {
  const { ask } = openTestHousehold().as('sam');
  const { viewer } = await ask('{ viewer { transactions(first: 1) { edges { node { id } } } } }');
  const transactionId = viewer.transactions.edges[0].node.id;
  const transactionTagIds: string[] = [];
  // "Zoo" is added before "Art", so sorting by name would fail. The second round sends both ids,
  // and "Zoo" must keep its earlier place.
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
    // Gives the next tag a later `applied_at`. Equal times would be ordered by `tag_id`, which is
    // random here.
    await setTimeout(2);
  }
});
