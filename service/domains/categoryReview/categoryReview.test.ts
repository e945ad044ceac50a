/*
 * Checks which transactions wait in the category review and what takes them out of it. The first
 * test uses the sample data of `sam`, the second a new user with manual transactions, and both
 * take 2027-03-31 as today.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

test('a transaction leaves the category review when it is approved or categorized, but not when renamed', async () => {
  const sam = openTestHousehold('2027-03-31').as('sam');
  // Asks again at each call and keeps the order of the review, so the assertions compare order as
  // well as membership.
  const waiting = async (): Promise<string[]> =>
    (
      await sam.ask(
        '{ viewer { financialReview(first: 50) { edges { node { content { transaction { id } } } } } } }',
      )
    ).viewer.financialReview.edges.map(
      ({ node }: { node: { content: { transaction: { id: string } } } }) =>
        node.content.transaction.id,
    );
  const [first, second, ...rest] = await waiting();
  // The samples leave 25 transactions to review: the two that are changed below and 23 others.
  assert.equal(rest.length, 23);
  const { filed } = await sam.ask(`mutation {
    approveTransactions(input: { transactionNodeIds: ["${first}"] }) { __typename }
    filed: setTransactionsCategory(input: { transactionNodeIds: ["${second}"], transactionCategoryNodeId: "category_shopping" }) {
      transactionOverrideIds }
    renameTransaction(input: { transactionNodeId: "${rest[0]}", customName: "Mine" }) { __typename }
  }`);
  assert.deepEqual(await waiting(), rest);
  await sam.ask(
    'mutation ($ids: [ID!]!) { undoRecentBulkTransactionOverrides(input: { transactionOverrideIds: $ids }) { __typename } }',
    { ids: filed.transactionOverrideIds },
  );
  // The undo brings `second` back to its old place, while `first` stays approved.
  assert.deepEqual(await waiting(), [second, ...rest]);
  // A phone may still show a transaction that was approved on another phone, so approving twice
  // works.
  await sam.ask(
    `mutation { approveTransactions(input: { transactionNodeIds: ["${first}", "${second}"] }) { __typename } }`,
  );
  assert.deepEqual(await waiting(), rest);
});

test('the category review contains the transactions of the last 30 days, including manual ones', async () => {
  const ada = openTestHousehold('2027-03-31').addUser('ada');
  // The 30 days include today and run from 2027-03-02 to 2027-03-31, so the first and last of
  // these dates fall just outside.
  for (const date of ['2027-03-01', '2027-03-02', '2027-03-31', '2027-04-01'])
    await ada.ask(
      'mutation ($input: AddManualTransactionInput!) { addManualTransaction(input: $input) { __typename } }',
      {
        input: { name: 'Stand', date, amount: 100 },
      },
    );
  const { viewer } = await ada.ask(
    '{ viewer { financialReview(first: 5) { edges { node { content { transaction { date merchantShortName } } } } } } }',
  );
  // The newest transaction comes first, and manual ones have no merchant name.
  assert.deepEqual(
    viewer.financialReview.edges,
    ['2027-03-31', '2027-03-02'].map((date) => ({
      node: { content: { transaction: { date, merchantShortName: null } } },
    })),
  );
});
