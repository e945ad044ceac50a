/*
 * Tests bulk changes of transactions and their undo through the GraphQL interface. The first two
 * tests stack several changes, undo some of them, and check that a later change outside the undone
 * set survives. The third sends ids that match no transaction to three bulk mutations. Each test
 * opens its own household, so none depends on another.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const RENAME = `mutation ($ids: [ID!]!, $name: String) {
  renameTransactions(input: { transactionNodeIds: $ids, customName: $name }) { transactionOverrideIds } }`;
const UNDO = `mutation ($ids: [ID!]!) {
  undoRecentBulkTransactionOverrides(input: { transactionOverrideIds: $ids }) { transactions { id } } }`;

// Both rows start as "Mine" and are renamed to "First" and then "Second". Only `kept` is renamed
// again, to "Third".
test('undoing two changes restores the value from before both, unless it was changed again since', async () => {
  const { db, addUser } = openTestHousehold();
  const { ask } = addUser('ada');
  db.exec(`INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
      custom_name, category_id, type)
    SELECT value, 'user_ada', '2027-03-30', '2027-03-30', 100, 'X', 'X', 'Mine', 'category_other', 'other'
    FROM json_each('["kept", "undone"]')`);
  const rename = async (ids: string[], name: string) =>
    (await ask(RENAME, { ids, name })).renameTransactions.transactionOverrideIds as string[];
  // Collects the override ids of both rounds, so that one undo has to go back two steps, not just
  // to "First".
  const changes = [
    ...(await rename(['kept', 'undone'], 'First')),
    ...(await rename(['kept', 'undone'], 'Second')),
  ];
  // The ids of this change are left out of `changes`, which makes it the newer change that the
  // undo must respect.
  await rename(['kept'], 'Third');
  await ask(UNDO, { ids: changes });
  // Sorting by id puts `kept` before `undone`, the order that the expected names rely on.
  const names = db.prepare('SELECT custom_name FROM transactions ORDER BY id').all();
  assert.deepEqual(
    names.map((row) => row['custom_name']),
    ['Third', 'Mine'],
  );
});

test('undoing a change of tags does not affect transactions whose tags were changed again since', async () => {
  const { ask } = openTestHousehold('2027-03-31').as('sam');
  const { viewer } = await ask('{ viewer { transactions(first: 2) { edges { node { id } } } } }');
  const ids = viewer.transactions.edges.map(({ node }: { node: { id: string } }) => node.id);
  const tag = async (transactionIds: string[], transactionTagIds: string[]) =>
    (
      await ask(
        `mutation ($input: SetTransactionTagsForTransactionsInput!) {
          it: setTransactionTagsForTransactions(input: $input) { batchReference } }`,
        { input: { transactionIds, transactionTagIds } },
      )
    ).it.batchReference;
  await tag(ids, ['tag_sam_vacation']);
  // Only this second batch is undone. The first transaction therefore returns to the vacation tag
  // from the batch before, not to the tags it had at the start.
  const batch = await tag(ids, ['tag_sam_kids']);
  // `slice(1)` leaves just the second transaction, whose newer tag must survive the undo.
  await tag(ids.slice(1), ['tag_sam_home-project']);
  const { undone } = await ask(
    `mutation { undone: undoRecentTransactionTagBatch(input: { batchReference: "${batch}" }) {
      transactions { id transactionTags { id } } } }`,
  );
  const tagsOf = Object.fromEntries(
    undone.transactions.map((row: { id: string; transactionTags: { id: string }[] }) => [
      row.id,
      row.transactionTags.map(({ id }) => id),
    ]),
  );
  assert.deepEqual(tagsOf, { [ids[0]]: ['tag_sam_vacation'], [ids[1]]: ['tag_sam_home-project'] });
});

test('changing several transactions skips deleted ones, and is refused if none is left', async () => {
  const { ask, refusal } = openTestHousehold('2027-03-31').as('sam');
  const { viewer } = await ask('{ viewer { transactions(first: 1) { edges { node { id } } } } }');
  const { id } = viewer.transactions.edges[0].node;
  // `entry` is both the field that the mutation selects and the key of the expected result.
  // Renaming is checked by the new name, the other two by the id of the remaining transaction.
  for (const [mutation, field, change, entry] of [
    ['renameTransactions', 'transactionNodeIds', 'customName: "Lunch"', 'custom_name'],
    [
      'setTransactionTagsForTransactions',
      'transactionIds',
      'transactionTagIds: ["tag_sam_kids"]',
      'id',
    ],
    ['removeTransactionsFromSubscription', 'transactionNodeIds', '', 'id'],
  ] as const) {
    // An empty `change` leaves a trailing comma, which GraphQL ignores.
    const send = (ids: string) =>
      `mutation { it: ${mutation}(input: { ${field}: [${ids}], ${change} }) {
        transactions { ${entry} } } }`;
    const { it } = await ask(send(`"deleted", "${id}"`));
    assert.deepEqual(it.transactions, [{ [entry]: entry === 'id' ? id : 'Lunch' }], mutation);
    assert.equal(await refusal(send('"deleted"')), 'VALIDATION_FAILED', mutation);
  }
});
