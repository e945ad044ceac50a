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

test('an edited category may keep its name, but takes no other one’s', async () => {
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
  for (const label of ['horse', 'Groceries'])
    assert.equal(await refusal(EDIT, edit({ label })), 'TRANSACTION_CATEGORY_DUPLICATE_ERROR');
});
