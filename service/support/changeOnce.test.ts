/*
 * Tests that a change sent again with the same `clientMutationId` takes effect once, and that it
 * is carried out again when its first effect is gone. The first two tests call `changeOnce`
 * directly through `pay` and share one database, so their payments and emails add up. The later
 * tests send GraphQL mutations, each in a household of its own. Several of them use `addAll` and
 * `countAll`, which both read `ADDITIONS`: one writes amounts that differ for each mutation, and
 * the other looks for exactly these amounts.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accept, sharingOf } from '../domains/sharing/sharing.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { refuse } from './change.ts';
import { changeOnce } from './changeOnce.ts';

const { db, contextOf, mail } = openTestHousehold();
// One row stands for one run of the work in `pay`, so counting rows shows whether a repeated
// request ran again.
db.exec('CREATE TABLE payments (cents INTEGER)');

const count = () => Number(db.prepare('SELECT count(*) AS count FROM payments').get()!['count']);

/**
 * The row and the email come before the refusal, so a negative amount tests that both are taken
 * back.
 */
function pay(input: { clientMutationId?: string; cents: number }, user = 'new', name = 'pay') {
  const context = contextOf(user);
  return changeOnce(context, name, input, () => {
    db.prepare('INSERT INTO payments VALUES (?)').run(input.cents);
    context.sendMail({ to: user, subject: 'Paid', text: String(input.cents) });
    // The result contains the number of rows at that moment. A repeat that ran again would
    // therefore return another number, not just add a row.
    return input.cents < 0 ? refuse('cents', 'Amount is too small') : { number: count() };
  });
}

test('a request that repeats an idempotency key returns the first result and changes nothing', () => {
  const first = pay({ clientMutationId: 'a', cents: 100 });
  assert.equal(first.isRepeat, false);
  // The fields are in another order here, which must not make it a different request.
  assert.deepEqual(pay({ cents: 100, clientMutationId: 'a' }), { ...first, isRepeat: true });
  // A key belongs to one input and one name. Another amount, or the name `save` with the same
  // input, is an error instead of a repeat.
  assert.throws(() => pay({ clientMutationId: 'a', cents: 200 }), /another request/);
  assert.throws(() => pay({ clientMutationId: 'a', cents: 100 }, 'new', 'save'), /another request/);
  assert.equal(count(), first.result.number);
});

test('an idempotency key can be used again after a refused request, and by another user', () => {
  // The table still has the payment of the test above, so this test counts from there.
  const before = count();
  // The refused request must not use up its key, or the next line would return or throw without
  // paying.
  assert.throws(() => pay({ clientMutationId: 'b', cents: -1 }), /too small/);
  pay({ clientMutationId: 'b', cents: 100 });
  pay({ clientMutationId: 'b', cents: 100 }, 'waiting');
  // Without a key, two equal requests are two payments. Together with the two payments above, that
  // makes four.
  pay({ cents: 100 });
  pay({ cents: 100 });
  assert.equal(count(), before + 4);
  // If a change fails, its email must not be sent, not even with the next change.
  assert.equal(mail.filter(({ subject }) => subject === 'Paid').length, count());
});

// The mutations run one after another on the same household, and `refusal` gives null for a
// success or the code of the error.
test('a deletion succeeds again if the app repeats it after a lost response', async () => {
  const sam = openTestHousehold();
  const { refusal } = sam.as('sam');
  // Takes the first match, and throws if there is none, so a missing test entry can't pass
  // unnoticed.
  const idOf = (rest: string) => String(sam.db.prepare(`SELECT id FROM ${rest}`).get()!['id']);
  const own = (table: string, more = '') => idOf(`${table} WHERE user_id = 'user_sam' ${more}`);
  // The asset has at least three values, so others remain after one is deleted.
  const value =
    idOf(`asset_values WHERE asset_id IN (SELECT id FROM assets WHERE user_id = 'user_sam')
    AND asset_id IN (SELECT asset_id FROM asset_values GROUP BY asset_id HAVING count(*) > 2)`);
  // The table has the bare id, while the mutation expects it with `balance_` in front.
  const balance = idOf("account_balances WHERE account_id = 'account_sam_cash'");
  // The order matters: the balance goes before its account, and the asset value before an asset,
  // so that the entry still exists when its turn comes.
  for (const [mutation, field, id] of [
    ['deleteManualTransaction', 'transactionNodeId', own('transactions', 'AND manual = 1')],
    ['deleteManualAccountBalance', 'accountBalanceNodeId', `balance_${balance}`],
    ['deleteBalanceAlert', 'id', own('balance_alerts')],
    ['deleteAssetValue', 'assetValueNodeId', value],
    ['deleteAsset', 'assetNodeId', own('assets')],
    ['deletePotentialAccountOrAsset', 'nodeId', own('potential_assets')],
    ['deleteManualAccount', 'accountNodeId', 'account_sam_cash'],
    ['unlinkMasterAccount', 'id', 'connection_sam_summit'],
  ] as const) {
    const send = (key: string) =>
      refusal(
        `mutation { ${mutation}(input: { ${field}: "${id}", clientMutationId: "${key}" }) { __typename } }`,
      );
    // The second request has the same key and must succeed although the entry is gone.
    const answers = [await send(`${mutation} 1`), await send(`${mutation} 1`)];
    assert.deepEqual(answers, [null, null], mutation);
    // A new key makes it a new deletion, which finds nothing. This shows that the success above
    // came from the key, not from a mutation that ignores missing entries.
    assert.equal(await send(`${mutation} 2`), 'VALIDATION_FAILED', mutation);
  }

  // Adds the unlinked bank again, with the same id. Repeating the first unlink request must unlink
  // the bank again, not only return the stored result.
  const connections = () =>
    sam.db.prepare("SELECT 1 FROM master_accounts WHERE id = 'connection_sam_summit'").all().length;
  // Copies the row of another bank of the same user, and changes nothing but the id.
  sam.db
    .exec(`INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
      attributes, created_at)
    SELECT 'connection_sam_summit', user_id, institution_id, status, meta_status, source, attributes,
      created_at FROM master_accounts WHERE id = 'connection_sam_northline'`);
  assert.equal(connections(), 1);
  // The key and the id are those of the loop's last row, so this counts as a repeat of that
  // request.
  await refusal(`mutation { unlinkMasterAccount(
    input: { id: "connection_sam_summit", clientMutationId: "unlinkMasterAccount 1" }) { deletedId } }`);
  assert.equal(connections(), 0);
});

test('a repeated request is carried out again if the user has undone the first one', async () => {
  const { ask } = openTestHousehold('2027-03-31').as('sam');
  // The alias `it` gives the answer the same name for each mutation.
  const send = async (mutation: string, input: string, fields: string) =>
    (await ask(`mutation { it: ${mutation}(input: { ${input} }) { ${fields} } }`)).it;
  // Collects the failures, so one run reports each mutation that is wrong instead of stopping at
  // the first.
  const faults: string[] = [];
  // Each row has the mutation that adds an entry, its input, the field that returns the entry, the
  // mutation that deletes it and the field for its id.
  for (const [add, input, entry, remove, field] of [
    [
      'addManualTransaction',
      'name: "Coffee", amount: 450, date: "2027-03-30"',
      'transaction',
      'deleteManualTransaction',
      'transactionNodeId',
    ],
    [
      'createTransactionTag',
      'tagName: "Trip"',
      'transactionTag',
      'deleteTransactionTag',
      'transactionTagId',
    ],
    [
      'createCustomTransactionCategoryWithCategoryTypes',
      'label: "Bees", iconKey: "alien", color: "#3560D0", categoryType: expense',
      'transactionCategory',
      'deleteCustomTransactionCategory',
      'transactionCategoryNodeId',
    ],
    [
      'saveTransactionRule',
      'matchRules: { v1: { transactionNameIs: "Coffee" } }, customName: "Tea"',
      'transactionRule',
      'destroyTransactionRule',
      'id',
    ],
    [
      'createAsset',
      'name: "Boat", type: "other", currentValueCents: 100',
      'asset',
      'deleteAsset',
      'assetNodeId',
    ],
    [
      'createManualDebt',
      'name: "Friend", type: "personal", currentBalanceCents: 100',
      'debt',
      'deleteManualAccount',
      'accountNodeId',
    ],
  ] as const) {
    const addOnce = async () => {
      // A debt has its id in `accountNodeId`, so an alias lets the code below read `id` for each
      // kind of entry.
      const fields = entry === 'debt' ? 'id: accountNodeId' : 'id';
      const answer = await send(
        add,
        `${input}, clientMutationId: "${add}"`,
        `${entry} { ${fields} }`,
      );
      return answer[entry]?.id as string | undefined;
    };
    const ids = [await addOnce(), await addOnce()];
    // Undoes the addition with a separate request. The key of the addition stays in use.
    await send(remove, `${field}: "${ids[0]}"`, '__typename');
    ids.push(await addOnce(), await addOnce());
    // The ids must follow the pattern 1, 1, 2, 2. With 1, 1, 1, 1 the stored result would have
    // hidden the deletion, and with 1, 1, 2, 3 the last repeat would have added a second entry. A
    // missing id is a fault too.
    const isRight =
      ids.every(Boolean) && ids[0] === ids[1] && ids[0] !== ids[2] && ids[2] === ids[3];
    if (!isRight) faults.push(`${add}: ${ids.join()}`);
  }
  assert.deepEqual(faults, []);

  // Tests bills separately, because a deleted bill gets its former id when it is added again. Other
  // entries get a new id.
  const gym = 'service_name: "Gym", amount: 100, frequency: 1, next_expected_date: "2027-04-02"';
  const addBill = async () =>
    (await send('addManualSubscription', `${gym}, clientMutationId: "gym"`, 'subscription { id }'))
      .subscription.id as string;
  const listed = async () =>
    (await ask('{ viewer { subscriptions(query: "Gym") { edges { node { id } } } } }')).viewer
      .subscriptions.edges.length;
  const id = await addBill();
  await send('deleteSubscription', `subscriptionId: "${id}"`, '__typename');
  assert.equal(await listed(), 0);
  // The items are evaluated in order, so the list is read after both additions. The bill is back
  // under its former id, and the repeat has not doubled it.
  assert.deepEqual([await addBill(), await addBill(), await listed()], [id, id, 1]);
});

/**
 * Each row has a mutation, its fixed input, the field for the amount and a query that lists the
 * entries. The query must return the amount as `cents`, and as the last field of its object,
 * because `countAll` searches for the closing brace after it.
 */
const ADDITIONS = [
  [
    'addManualTransaction',
    'name: "Coffee", date: "2027-03-30"',
    'amount',
    'transactions(query: "Coffee") { edges { node { cents: amount } } }',
  ],
  [
    'createAsset',
    'name: "Boat", type: "other"',
    'currentValueCents',
    'netWorth { assets { cents: valueCents } }',
  ],
  [
    'createManualDebt',
    'name: "Friend", type: "personal"',
    'currentBalanceCents',
    'netWorth { debts { cents: balanceCents } }',
  ],
  [
    'createManualAssetBackedDebt',
    'name: "Van", type: "auto", assetValueCents: 900',
    'currentBalanceCents',
    'netWorth { debts { cents: balanceCents } }',
  ],
  [
    'addManualSubscription',
    'service_name: "Gym", frequency: 1, next_expected_date: "2027-04-02"',
    'amount',
    'subscriptions(query: "Gym") { edges { node { cents: expected_next_amount } } }',
  ],
  [
    'addTrial',
    'service_name: "Pool", frequency: 1, reminder_date: "2027-04-02"',
    'amount',
    'subscriptions(query: "Pool") { edges { node { cents: expected_next_amount } } }',
  ],
] as const;

type Person = ReturnType<ReturnType<typeof openTestHousehold>['as']>;

/**
 * Adds one entry with each mutation in `ADDITIONS`. A second call with another amount corrects
 * these entries, because it sends the same `clientMutationId` values.
 */
async function addAll({ ask }: Person, cents: number, suggestion?: string): Promise<void> {
  // The index makes the amounts differ: 101010 becomes 101010 for the transaction, 101011 for the
  // boat, and so on up to 101015. Amounts passed to separate calls must be at least six apart, or
  // they would overlap.
  for (const [index, [add, input, amount]] of ADDITIONS.entries()) {
    // The suggestion goes with the asset alone, as the other mutations here are tested without
    // one.
    const more = suggestion && add === 'createAsset' ? `potentialAssetNodeId: "${suggestion}"` : '';
    await ask(`mutation { ${add}(input: {
      ${input}, ${amount}: ${cents + index}, clientMutationId: "${add}" ${more}
    }) { __typename } }`);
  }
}

async function countAll({ ask }: Person, cents: number): Promise<number[]> {
  const counts: number[] = [];
  for (const [index, [, , , list]] of ADDITIONS.entries()) {
    const found = JSON.stringify(await ask(`{ viewer { ${list} } }`));
    // Splitting gives one piece more than there are matches. The brace keeps 101010 from also
    // matching the start of a longer number.
    counts.push(found.split(`"cents":${cents + index}}`).length - 1);
  }
  return counts;
}

const [NONE, ONE] = [ADDITIONS.map(() => 0), ADDITIONS.map(() => 1)];

test('an entry that is corrected and sent again after a lost response is updated, not added twice', async () => {
  const { as, db } = openTestHousehold('2027-03-31');
  const sam = as('sam');
  const suggestion = String(
    db.prepare("SELECT id FROM potential_assets WHERE user_id = 'user_sam'").get()!['id'],
  );
  // The first call adds the entries, the second corrects their amounts, and the third repeats the
  // correction unchanged.
  for (const cents of [101_010, 202_020, 202_020]) await addAll(sam, cents, suggestion);
  // No entry may keep the old amount, and none may exist twice with the new one.
  assert.deepEqual([await countAll(sam, 101_010), await countAll(sam, 202_020)], [NONE, ONE]);
  // Deletes the boat, as another phone might. Sending the form again must add the boat, even though
  // the first request deleted the suggestion.
  db.exec("DELETE FROM assets WHERE name = 'Boat'");
  // For the boat, the key now belongs to an entry that is gone, so it is added anew. The other
  // five entries are corrected as before.
  await addAll(sam, 303_030, suggestion);
  assert.deepEqual([await countAll(sam, 202_020), await countAll(sam, 303_030)], [NONE, ONE]);
});

test('a user who has left a household can no longer correct entries that they added there', async () => {
  const { as, db, contextOf } = openTestHousehold('2027-03-31');
  const [sam, partner] = [as('sam'), as('partner')];
  await sam.ask(`mutation { inviteToOrganization(
    input: { name: "Parker", email: "partner@example.com" }) { __typename } }`);
  // Joins the partner to Sam's household. The sharing exists because of the invitation just sent.
  accept(contextOf(null), sharingOf(db, 'user_sam')!, 'user_partner');
  // These entries belong to the shared household, and their keys to the partner.
  await addAll(partner, 101_010);
  await partner.ask('mutation { dissolveOrganization(input: {}) { __typename } }');
  // Sends the same keys with other amounts. In the shared household this would be a correction,
  // but after leaving it the partner must get new entries instead.
  await addAll(partner, 202_020);
  // Sam's entries keep their first amounts, and the partner has one of each with the second.
  assert.deepEqual([await countAll(sam, 101_010), await countAll(partner, 202_020)], [ONE, ONE]);
});

test('a new tag or category whose name is corrected after a lost response exists only once', async () => {
  const { as, db } = openTestHousehold('2027-03-31');
  const { ask } = as('sam');
  for (const [add, input, name, table, rename, idField] of [
    ['createTransactionTag', '', 'tagName', 'tags', 'updateTransactionTag', 'transactionTagId'],
    [
      'createCustomTransactionCategoryWithCategoryTypes',
      'iconKey: "alien", color: "#3560D0", categoryType: expense,',
      'label',
      'categories',
      'editCustomTransactionCategoryWithCategoryType',
      'transactionCategoryNodeId',
    ],
  ] as const) {
    // Tags have their text in `name`, but categories in `label`. The query returns both as `name`.
    const column = table === 'tags' ? 'name' : 'label';
    // Looks for the four test names alone, so entries that the household already has don't count.
    // Sorting makes the comparison at the end reliable.
    const added = () =>
      db
        .prepare(
          `SELECT id, ${column} AS name FROM ${table} WHERE ${column} IN (?, ?, ?, ?) ORDER BY name`,
        )
        .all('Bees', 'Wasps', 'Hornets', 'Ants');
    const send = (text: string) =>
      ask(
        `mutation { ${add}(input: { ${input} ${name}: "${text}", clientMutationId: "${add}" }) { __typename } }`,
      );
    // Adds `Bees`, corrects it to `Wasps`, and repeats the correction.
    for (const text of ['Bees', 'Wasps', 'Wasps']) await send(text);
    const [{ id, name: only }, ...others] = added() as [{ id: string; name: string }];
    assert.deepEqual([only, others], ['Wasps', []], add);
    // Renames the entry through another mutation, as a user would do later on purpose.
    await ask(
      `mutation { ${rename}(input: { ${idField}: "${id}", ${name}: "Hornets" }) { __typename } }`,
    );
    // The key is still that of the first request, but the entry has been renamed since. This must
    // add `Ants` and leave `Hornets` alone, not overwrite the user's later choice.
    await send('Ants');
    assert.deepEqual(
      added().map((each) => each['name']),
      ['Ants', 'Hornets'],
      add,
    );
  }
});

test('a repeated change is applied again if the user has changed the value in the meantime', async () => {
  const { ask } = openTestHousehold('2027-03-31').as('sam');
  const { viewer } = await ask('{ viewer { transactions(first: 3) { edges { node { id } } } } }');
  const [first, ...others] = viewer.transactions.edges.map(
    ({ node }: { node: { id: string } }) => node.id,
  );
  // The name is also the key, so calling this twice with the same name and ids repeats the
  // request.
  const rename = async (customName: string, ids = [first, ...others]) =>
    (
      await ask(
        `mutation ($input: RenameTransactionsInput!) {
          it: renameTransactions(input: $input) { transactionOverrideIds } }`,
        { input: { transactionNodeIds: ids, customName, clientMutationId: customName } },
      )
    ).it.transactionOverrideIds;
  const names = async () =>
    (
      await ask('{ viewer { transactions(first: 3) { edges { node { custom_name } } } } }')
    ).viewer.transactions.edges.map(
      ({ node }: { node: { custom_name: string } }) => node.custom_name,
    );

  const lost = await rename('Lunch');
  // Nothing has changed in between, so the repeat returns the ids of the first overrides.
  assert.deepEqual(await rename('Lunch'), lost);
  // Gives the first transaction another name, so `Lunch` no longer holds for the three of them.
  await rename('Dinner', [first]);
  const changes = await rename('Lunch');
  assert.deepEqual(await names(), ['Lunch', 'Lunch', 'Lunch']);
  // Undoes just the overrides that the last `Lunch` returned.
  await ask(
    `mutation ($ids: [ID!]!) {
      undoRecentBulkTransactionOverrides(input: { transactionOverrideIds: $ids }) { __typename } }`,
    { ids: changes },
  );
  // The first transaction goes back to `Dinner`, its name right before the repeat. The others keep
  // `Lunch`, which they had from the first request.
  assert.deepEqual(await names(), ['Dinner', 'Lunch', 'Lunch']);
});
