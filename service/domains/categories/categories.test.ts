/*
 * Checks through GraphQL requests how custom categories are created, edited and deleted. Each test
 * opens a household of its own, so the order of the tests does not matter. The second test relies
 * on the sample data of `sam`, which must have at least two transactions in `category_sam_sports`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const CREATE = `mutation ($label: String!) {
  createCustomTransactionCategoryWithCategoryTypes(
    input: { label: $label, iconKey: "ship", color: "#3560D0", categoryType: expense }
  ) { transactionCategory { id } } }`;
const EDIT = `mutation ($input: EditCustomTransactionCategoryWithCategoryTypeInput!) {
  editCustomTransactionCategoryWithCategoryType(input: $input) {
    transactionCategory { label iconKey } } }`;

test('an edited category may keep its name, but not take the name of another category', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  const { createCustomTransactionCategoryWithCategoryTypes: made } = await ask(CREATE, {
    label: 'Boat',
  });
  await ask(CREATE, { label: 'Horse' });
  const transactionCategoryNodeId = made.transactionCategory.id;
  const edit = (input: object) => ({ input: { transactionCategoryNodeId, ...input } });
  const { editCustomTransactionCategoryWithCategoryType: edited } = await ask(
    EDIT,
    edit({ label: 'boat', color: '#D03560' }),
  );
  assert.equal(edited.transactionCategory.label, 'boat');
  const { viewer } = await ask('{ viewer { transactionCategories { label } } }');
  // Custom categories share one position, so the label decides their order without regard to case:
  // `boat` comes before `Horse`.
  assert.deepEqual(viewer.transactionCategories.slice(-2), [{ label: 'boat' }, { label: 'Horse' }]);
  // `horse` differs from the other custom category only in case, and `Groceries` is a standard
  // category. Both names count as taken.
  for (const label of ['horse', 'Groceries'])
    assert.equal(await refusal(EDIT, edit({ label })), 'TRANSACTION_CATEGORY_DUPLICATE_ERROR');
});

test('after a category is deleted, moving a transaction out of that category can no longer be undone', async () => {
  const { ask, refusal } = openTestHousehold('2027-03-31').as('sam');
  const id = 'category_sam_sports';
  const { viewer } =
    await ask(`{ viewer { transactions(first: 2, transactionCategoryIds: ["${id}"]) {
    edges { node { id } } } } }`);
  // `filed` stays in the sports category until the deletion, while `moved` goes to Pets before it.
  const [filed, moved] = viewer.transactions.edges.map(
    ({ node }: { node: { id: string } }) => node.id,
  );
  const { setTransactionsCategory: change } = await ask(`mutation {
    addWatchListItem(input: { transactionCategoryId: "${id}" }) { __typename }
    setTransactionsCategory(input: { transactionNodeIds: ["${moved}"], transactionCategoryNodeId: "category_pets" }) {
      transactionOverrideIds } }`);
  await ask(
    `mutation { deleteCustomTransactionCategory(input: { transactionCategoryNodeId: "${id}" }) { deletedId } }`,
  );

  // The deletion also removed the override that recorded sports as the earlier category, so there
  // is nothing left to undo.
  assert.equal(
    await refusal(
      'mutation ($ids: [ID!]!) { undoRecentBulkTransactionOverrides(input: { transactionOverrideIds: $ids }) { __typename } }',
      { ids: change.transactionOverrideIds },
    ),
    'VALIDATION_FAILED',
  );
  const after = await ask(`{ viewer { watchListItems { id } transactionCategories { id } }
    filed: node(id: "${filed}") { ...on Transaction { category { id } } }
    moved: node(id: "${moved}") { ...on Transaction { category { id } } } }`);
  // The watch list item added above is deleted with its category, which leaves five.
  assert.equal(after.viewer.watchListItems.length, 5);
  assert.doesNotMatch(JSON.stringify(after.viewer.transactionCategories), /sports/);
  // Only `filed` was still in the deleted category, so only `filed` falls back to Uncategorized.
  assert.deepEqual(
    [after.filed, after.moved],
    [{ category: { id: 'category_other' } }, { category: { id: 'category_pets' } }],
  );
});
