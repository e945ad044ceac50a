import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const RENAME = `mutation ($ids: [ID!]!, $name: String) {
  renameTransactions(input: { transactionNodeIds: $ids, customName: $name }) { transactionOverrideIds } }`;
const UNDO = `mutation ($ids: [ID!]!) {
  undoRecentBulkTransactionOverrides(input: { transactionOverrideIds: $ids }) { transactions { id } } }`;

test('undone changes bring back what was before all of them, but not over a later change', async () => {
  const { db, addUser } = openTestHousehold();
  const { ask } = addUser('ada');
  db.exec(`INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
      custom_name, category_id, type)
    SELECT value, 'user_ada', '2027-03-30', '2027-03-30', 100, 'X', 'X', 'Mine', 'category_other', 'other'
    FROM json_each('["kept", "undone"]')`);
  const rename = async (ids: string[], name: string) =>
    (await ask(RENAME, { ids, name })).renameTransactions.transactionOverrideIds as string[];
  const changes = [
    ...(await rename(['kept', 'undone'], 'First')),
    ...(await rename(['kept', 'undone'], 'Second')),
  ];
  await rename(['kept'], 'Third');
  await ask(UNDO, { ids: changes });
  const names = db.prepare('SELECT custom_name FROM transactions ORDER BY id').all();
  assert.deepEqual(
    names.map((row) => row['custom_name']),
    ['Third', 'Mine'],
  );
});
