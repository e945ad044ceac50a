/*
 * Tests rules through the GraphQL API and checks the effect in the database. Most tests take a
 * fresh sample household from `open`, save rules that match its Kroger payments, and compare
 * column values or whole snapshots. They cover overlapping rules, manual changes, split payments,
 * criteria limits, and categories, tags or bills that are deleted while rules refer to them. Time
 * moves only through `moveTo`, and the tests make a request afterwards so that the data catches
 * up.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const SAVE =
  'mutation ($input: SaveTransactionRuleInput!) { saveTransactionRule(input: $input) { transactionRule { id numberMatchingTransactions } } }';
/**
 * Includes both limits. The test of exact amounts also has an `open` helper that excludes them.
 */
const range = (min: number | string, max: number | string) => ({
  min: { value: min, inclusive: true },
  max: { value: max, inclusive: true },
});
/**
 * These two criteria differ but match the same payments, so two rules can overlap without being
 * refused as duplicates.
 */
const BY_NAME = { transactionNameContains: 'kroger' };
const BY_MERCHANT = { serviceIdIs: 'service_kroger' };

/**
 * Each call opens a household of its own, so tests do not see each other's changes. The helpers
 * read the database directly and act as the user "sam".
 */
function open() {
  const household = openTestHousehold('2027-03-31');
  const sam = household.as('sam');
  // Selects by merchant, so manual transactions, which have none, are left out. Hidden rows are
  // included, and the fixed order makes `ids()[0]` the same payment on each call.
  const rows = (columns: string) =>
    household.db
      .prepare(
        `SELECT ${columns} FROM transactions WHERE service_id = 'service_kroger' ORDER BY sequence`,
      )
      .all();
  return {
    ...household,
    ...sam,
    save: async (v1: object, others: object) =>
      (await sam.ask(SAVE, { input: { matchRules: { v1 }, ...others } })).saveTransactionRule
        .transactionRule,
    destroy: ({ id }: { id: string }) =>
      sam.ask(`mutation { destroyTransactionRule(input: { id: "${id}" }) { deletedId } }`),
    // Builds the API id from the row number, so row 7 becomes "subscription_7". Only a visible
    // bill is found, so tests must call this before they delete the bill.
    bill: (service: string) =>
      `subscription_${
        household.db
          .prepare('SELECT id FROM subscriptions WHERE service_id = ? AND visible = 1')
          .get(`service_${service}`)!['id'] as number
      }`,
    ids: () => rows('id').map((row) => row['id'] as string),
    // Gives the distinct values in order of first appearance. A result with one element therefore
    // proves that all the payments have that value.
    values: (column: string) => [...new Set(rows(column).map((row) => row[column]))],
    // Covers every column and the tags, so equal snapshots mean that nothing about the payments
    // differs.
    snapshot: () =>
      JSON.stringify(
        rows(
          '*, (SELECT group_concat(tag_id) FROM transaction_tags WHERE transaction_id = id) AS tags',
        ),
      ),
  };
}

// Either rule may go first: deleting the older must not disturb the newer one's values, and
// deleting the newer must bring the older one's values back.
for (const order of ['older', 'newer']) {
  test(`deleting both of two overlapping rules, the ${order} one first, restores the original values`, async () => {
    const { save, destroy, values, snapshot, bill } = open();
    const before = snapshot();
    const older = await save(BY_NAME, {
      customName: 'Older',
      subscriptionId: bill('verizon'),
      transactionTagIds: ['tag_sam_kids'],
    });
    // The older rule names no category, so this one comes with the assigned bill. It has to
    // disappear again with the rule.
    assert.deepEqual(values('category_id'), ['category_bills_utilities']);
    const newer = await save(BY_MERCHANT, {
      customName: 'Newer',
      transactionCategoryId: 'category_pets',
      transactionTagIds: ['tag_sam_kids'],
      ignoredFrom: 'budget',
    });
    // Both rules set a name, and the one saved later applies.
    assert.deepEqual(values('custom_name'), ['Newer']);

    await destroy(order === 'older' ? older : newer);
    assert.deepEqual(values('custom_name'), [order === 'older' ? 'Newer' : 'Older']);
    // Both rules add this tag, so it must stay as long as one of them is left.
    assert.match(snapshot(), /tag_sam_kids/);
    await destroy(order === 'older' ? newer : older);
    assert.equal(snapshot(), before);
  });
}

test('manual changes made after a rule was created stay when the rule is edited or deleted', async () => {
  const { ask, save, ids, values } = open();
  const rename = (id: string | undefined, name: string) =>
    ask(
      `mutation { renameTransaction(input: { transactionNodeId: "${id}", customName: "${name}" }) { __typename } }`,
    );
  // This name is older than the rule. The rule replaces it, but it must come back once the rule is
  // gone.
  await rename(ids()[0], 'Earlier');
  const { id } = await save(BY_NAME, { customName: 'Rule' });
  assert.deepEqual(values('custom_name'), ['Rule']);

  // This name is newer than the rule, so it counts as the user's decision. Neither the edit nor
  // the deletion may replace it.
  await rename(ids()[1], 'Later');
  await save(BY_NAME, { id, customName: 'Edited' });
  assert.deepEqual(values('custom_name'), ['Edited', 'Later']);
  await ask('mutation { deleteAllTransactionRules(input: {}) { __typename } }');
  // The first payment returns to "Earlier", the second keeps "Later", and the others had no custom
  // name.
  assert.deepEqual(values('custom_name'), ['Earlier', 'Later', null]);
});

test('transactions that an edited rule no longer matches get their original values back', async () => {
  const { save, values, snapshot } = open();
  const before = snapshot();
  const { id } = await save(BY_NAME, { customName: 'Rule' });
  const ruled = snapshot();
  // The added amount excludes all of these payments, so the edited rule has to give up each one it
  // had changed.
  await save({ ...BY_NAME, amountIs: 1 }, { id, customName: 'Rule' });
  assert.equal(snapshot(), before);
  await save(BY_NAME, { id, customName: 'Rule' });
  // Widening the criteria again must give exactly the state that the first save produced.
  assert.deepEqual([snapshot(), values('custom_name')], [ruled, ['Rule']]);
});

test('deleting a rule also restores transactions that were split after the rule had changed them', async () => {
  const { ask, save, destroy, db, values, ids } = open();
  const before = values('category_id');
  const rule = await save(BY_NAME, { transactionCategoryId: 'category_pets' });
  const id = ids()[0]!;
  const amount = db.prepare('SELECT amount FROM transactions WHERE id = ?').get(id)!['amount'];
  // The parts add up to the original amount: 5000, for example, becomes 1 and 4999.
  await ask(
    `mutation { splitTransaction(input: { transactionNodeId: "${id}", splits: [{ amount: 1 }, { amount: ${Number(amount) - 1} }] }) { __typename } }`,
  );
  // The split itself must not undo the rule, otherwise the check after the deletion would prove
  // nothing.
  assert.deepEqual(values('category_id'), ['category_pets']);
  await destroy(rule);
  assert.deepEqual(values('category_id'), before);
});

test('new transactions follow the rule that was saved last, even if it was created first', async () => {
  const { save, moveTo, ask, ids, values } = open();
  const { id } = await save(BY_NAME, { customName: 'First' });
  await save(BY_MERCHANT, { customName: 'Second' });
  // Saving again gives the first rule a new, higher order. If the orders were 1 and 2, it now has
  // 3 and wins, although its row is still the older one.
  await save(BY_NAME, { id, customName: 'Saved last' });
  const count = ids().length;
  moveTo('2027-05-31');
  // The query's result does not matter. The request lets the service add the payments of the
  // months that have passed.
  await ask('{ viewer { id } }');
  // Makes sure that new payments exist, so that the next check really covers them.
  assert.ok(ids().length > count);
  assert.deepEqual(values('custom_name'), ['Saved last']);
});

for (const [kind, criteria] of [
  ['part of its name', BY_NAME],
  ['its whole name', { transactionNameIs: 'KROGER' }],
  ['merchant', BY_MERCHANT],
] as const) {
  // Manual transactions have no merchant, so even the merchant rule has to recognise them by name.
  // The name is entered in lower case to show that case does not matter.
  test(`a manual transaction can match a rule by ${kind}, but keeps a category that the user chose`, async () => {
    const { ask, db, save, destroy, ids } = open();
    const rule = { customName: 'Market', transactionCategoryId: 'category_pets' };
    const { id, numberMatchingTransactions } = await save(criteria, rule);
    assert.equal(numberMatchingTransactions, ids().length);
    // Adds two transactions: one without a category, which the rule may fill in, and one with a
    // category chosen by the user.
    for (const category of ['', ', transactionCategoryNodeId: "category_gift"'])
      await ask(
        `mutation { addManualTransaction(input: { name: "kroger", amount: 900, date: "2027-03-31"${category} }) { __typename } }`,
      );
    const entered = () =>
      db
        .prepare('SELECT * FROM transactions WHERE manual AND clean_name = ? ORDER BY sequence')
        .all('kroger')
        .map((row) => [row['custom_name'], row['category_id']]);
    const [first, second] = entered();
    // The rule names both transactions, but sets the category only where the user chose none.
    assert.deepEqual(
      [first, second],
      [
        ['Market', 'category_pets'],
        ['Market', 'category_gift'],
      ],
    );
    // Editing the rule moves the first transaction to the new category and leaves the second
    // exactly as it was.
    await save(criteria, { ...rule, id, transactionCategoryId: 'category_travel_vacation' });
    assert.deepEqual(entered(), [['Market', 'category_travel_vacation'], second]);
    await destroy({ id });
    // Without the rule both names are gone. The first transaction falls back to "category_other",
    // while the chosen category stays.
    assert.deepEqual(entered(), [
      [null, 'category_other'],
      [null, 'category_gift'],
    ]);
  });
}

test('a rule for a merchant still matches all of its payments if it also requires the merchant’s name', async () => {
  const { save, refusal, ids } = open();
  // The trailing space and the small letter must not keep the name from matching the merchant's.
  const all = await save({ ...BY_MERCHANT, transactionNameIs: 'kroger ' }, { taxDeductible: true });
  // This is the name as the bank writes it, which `ruleCondition` compares as well as the clean
  // name.
  const atBank = await save(
    { ...BY_MERCHANT, transactionNameIs: 'Kroger #4417 Madison WI' },
    { taxDeductible: true },
  );
  // No payment has this name, and all criteria must hold together, so the matching merchant is not
  // enough.
  const none = await save(
    { ...BY_MERCHANT, transactionNameIs: 'Kroger Fuel' },
    { transactionTagIds: ['tag_standard_tax_deductible'] },
  );
  assert.deepEqual(
    [all, atBank, none].map(({ numberMatchingTransactions }) => numberMatchingTransactions),
    [ids().length, ids().length, 0],
  );
  // The merchant alone counts as the same criteria as the first rule, whose name adds nothing,
  // both for a new rule and for an edit of the third. The last entry repeats the third rule's
  // criteria in another order and letter case.
  for (const [v1, id] of [
    [BY_MERCHANT],
    [BY_MERCHANT, none.id],
    [{ transactionNameIs: 'KROGER fuel', ...BY_MERCHANT }],
  ])
    assert.equal(
      await refusal(SAVE, { input: { id, matchRules: { v1 }, customName: 'Twin' } }),
      'VALIDATION_FAILED',
    );
});

test('a rule matches amounts exactly to the cent, and dates exactly to the day', async () => {
  // Uses a separate user, whose only matching transactions are the four added here, so whole
  // result lists can be compared.
  const { ask } = openTestHousehold('2027-03-31').addUser('ada');
  // Gives 999 on 1 March, 1000 on the 2nd, 1001 on the 3rd and -1000 on the 4th. Results come
  // newest first, so a full match reads -1000, 1001, 1000, 999.
  for (const [day, amount] of [999, 1000, 1001, -1000].entries())
    await ask(
      `mutation { addManualTransaction(input: { name: "CAFÉ", amount: ${amount}, date: "2027-03-0${day + 1}" }) { __typename } }`,
    );
  const open = (min: number | string, max: number | string) => ({
    min: { value: min, inclusive: false },
    max: { value: max, inclusive: false },
  });
  // Ranges compare the amount without its sign. Above 1000 exclusive leaves only 1001, since -1000
  // counts as 1000, while 1000 to 1001 inclusive takes in three. The credit and debit ranges then
  // tell -1000 and 1000 apart by sign.
  for (const [v1, expected] of [
    [{ absAmountBetween: open(1000, 'Infinity') }, [1001]],
    [{ absAmountBetween: open('-Infinity', 1000) }, [999]],
    [{ absAmountBetween: range(1000, 1001) }, [-1000, 1001, 1000]],
    [{ amountCreditBetween: range(1000, 1000) }, [-1000]],
    [{ amountDebitBetween: range(1000, 1000) }, [1000]],
    [{ postedDateBetween: open('2027-03-02', 'Infinity') }, [-1000, 1001]],
    [{ transactionNameContains: 'cafÉ' }, [-1000, 1001, 1000, 999]],
  ] as const) {
    const { viewer } = await ask(
      'query ($matchRules: MatchRulesInput!) { viewer { ruleTransactions(matchRules: $matchRules) { transactions { edges { node { amount } } } } } }',
      { matchRules: { v1 } },
    );
    const amounts = viewer.ruleTransactions.transactions.edges.map(
      ({ node }: { node: { amount: number } }) => node.amount,
    );
    assert.deepEqual(amounts, expected, JSON.stringify(v1));
  }
});

test('invalid rule criteria are refused', async () => {
  const { refusal } = open();
  // Covers a blank name, a lower limit above the upper one for amounts and for dates, a limit that
  // is not a number, and a time where a plain day is expected.
  for (const v1 of [
    { transactionNameContains: ' ' },
    { absAmountBetween: range(2000, 1000) },
    { amountDebitBetween: range('ten', 'Infinity') },
    { postedDateBetween: range('2027-03-01T00:00:00Z', 'Infinity') },
    { postedDateBetween: range('2027-03-02', '2027-03-01') },
  ]) {
    assert.equal(
      await refusal(SAVE, { input: { matchRules: { v1 }, customName: 'No' } }),
      'VALIDATION_FAILED',
      JSON.stringify(v1),
    );
  }
});

test('a rule cannot be saved if one of its accounts is no longer linked', async () => {
  const { ask, refusal } = open();
  const { viewer } = await ask('{ viewer { accounts(first: 2) { edges { node { id } } } } }');
  const [first, second] = viewer.accounts.edges.map(
    ({ node }: { node: { id: string } }) => node.id,
  );
  const save = (accountIdIsIn: string[]) =>
    refusal(SAVE, { input: { matchRules: { v1: { accountIdIsIn } }, customName: 'Mine' } });
  // One unknown account is enough to refuse the whole rule, even though the other is linked. With
  // two linked accounts `refusal` gives null.
  assert.equal(await save([first, 'account_gone']), 'VALIDATION_FAILED');
  assert.equal(await save([first, second]), null);
});

test('deleting a category or tag removes it from rules, and deletes rules that change nothing else', async () => {
  const { ask, save, values } = open();
  // This rule also sets a name, so it outlives its category. The next one only adds a tag, so
  // nothing is left of it once the tag is deleted.
  const both = await save(BY_NAME, {
    transactionCategoryId: 'category_sam_sports',
    customName: 'Kept',
  });
  await save(BY_MERCHANT, { transactionTagIds: ['tag_sam_kids'] });
  await ask(`mutation {
    deleteCustomTransactionCategory(input: { transactionCategoryNodeId: "category_sam_sports" }) { deletedId }
    deleteTransactionTag(input: { transactionTagId: "tag_sam_kids" }) { deletedId } }`);

  const { viewer } = await ask('{ viewer { transactionRules { edges { node { id } } } } }');
  // Rules are listed with the newest first, so the surviving rule stands before the two from the
  // sample data.
  assert.deepEqual(
    viewer.transactionRules.edges.map(({ node }: { node: { id: string } }) => node.id),
    [both.id, 'rule_sam_landscaping', 'rule_sam_garden'],
  );
  // The name still applies, and the payments of the deleted category are now uncategorized.
  assert.deepEqual([values('custom_name'), values('category_id')], [['Kept'], ['category_other']]);
});

test('after a rule is deleted, its payments do not return to a category or bill that no longer exists', async () => {
  const { ask, save, destroy, values, ids, bill } = open();
  const former = bill('spotify');
  // Files the payments under a bill and a category that are deleted later. The rule covers both
  // values in the meantime, so they exist only as values to go back to.
  await ask(
    'mutation ($ids: [ID!]!, $bill: ID!) { attachTransactionsToSubscription(input: { transactionNodeIds: $ids, subscriptionNodeId: $bill }) { __typename } }',
    { ids: ids(), bill: former },
  );
  await ask(
    `mutation ($ids: [ID!]!) { setTransactionsCategory(input: {
      transactionNodeIds: $ids, transactionCategoryNodeId: "category_sam_sports" }) { __typename } }`,
    { ids: ids() },
  );
  const rule = await save(BY_NAME, {
    transactionCategoryId: 'category_pets',
    subscriptionId: bill('netflix'),
  });
  await ask(`mutation {
    deleteCustomTransactionCategory(input: { transactionCategoryNodeId: "category_sam_sports" }) { deletedId }
    deleteSubscription(input: { subscriptionId: "${former}" }) { deletedId } }`);
  // Deleting the hidden original values must not disturb what the rule currently sets.
  assert.deepEqual(values('category_id'), ['category_pets']);
  await destroy(rule);
  // The original category and bill cannot be restored, so the payments fall back to groceries and
  // to no bill.
  assert.deepEqual(
    [values('category_id'), values('subscription_id')],
    [['category_groceries'], [null]],
  );
});

test('once a bill is deleted, rules no longer assign payments to it', async () => {
  const { ask, db, moveTo, save } = open();
  // An empty text sorts before every date, so `billsAfter('')` covers all payments. A later day
  // limits the check to new ones.
  const billsAfter = (day: string) =>
    db
      .prepare(
        `SELECT DISTINCT subscriptions.service_id AS service, visible FROM transactions
         JOIN subscriptions ON subscriptions.id = subscription_id
         WHERE transactions.service_id = 'service_netflix' AND date > ?`,
      )
      .all(day)
      .map((row) => ({ ...row }));
  const bill = db
    .prepare("SELECT id FROM subscriptions WHERE service_id = 'service_spotify' AND visible = 1")
    .get()!['id'];
  const subscriptionId = `subscription_${bill as number}`;
  await save({ serviceIdIs: 'service_netflix' }, { subscriptionId });
  assert.deepEqual(billsAfter(''), [{ service: 'service_spotify', visible: 1 }]);

  await ask(
    `mutation { deleteSubscription(input: { subscriptionId: "${subscriptionId}" }) { deletedId } }`,
  );
  moveTo('2027-05-31');
  await ask('{ viewer { id } }');
  // The rule still matches the new payments, but its bill is gone, so they go to Netflix's own
  // bill.
  assert.deepEqual(billsAfter('2027-03-31'), [{ service: 'service_netflix', visible: 1 }]);
});

// Each row lists steps and the service whose bill the payments must have at the end. In the first,
// the rule is dropped while its bill is hidden, so showing the bill returns nothing. In the last,
// the payments were filed under Netflix before the rule, so they go back there.
for (const [steps, expected] of [
  ['rule spotify, hide spotify, drop rule, show spotify', null],
  ['rule spotify, hide spotify, rule netflix, show spotify', 'netflix'],
  ['rule spotify, hide spotify, pass months, split one, show spotify', 'spotify'],
  ['file netflix, rule spotify, hide netflix, drop rule, show netflix', 'netflix'],
] as const)
  test(`a restored bill gets back only the payments that still belong to it (steps: ${steps})`, async () => {
    const { ask, db, moveTo, save, destroy, bill, ids, values } = open();
    const bills = { spotify: bill('spotify'), netflix: bill('netflix') };
    let id: string | undefined;
    const does: Record<string, (subscriptionId: string) => Promise<unknown>> = {
      file: (subscriptionNodeId) =>
        ask(
          'mutation ($input: AttachTransactionsToSubscriptionInput!) { attachTransactionsToSubscription(input: $input) { __typename } }',
          { input: { transactionNodeIds: ids(), subscriptionNodeId } },
        ),
      // The first call creates the rule because `id` is still undefined. A later call edits the
      // same rule, as the second case needs.
      rule: async (subscriptionId) => ({ id } = await save(BY_NAME, { id, subscriptionId })),
      drop: () => destroy({ id: id! }),
      hide: (subscriptionId) =>
        ask(
          `mutation { deleteSubscription(input: { subscriptionId: "${subscriptionId}" }) { __typename } }`,
        ),
      // Changing the category of a deleted bill puts it back on the list.
      show: (subscriptionId) =>
        ask(
          `mutation { changeSubscriptionCategory(input: { subscriptionId: "${subscriptionId}" }) { __typename } }`,
        ),
      // Only moves the date. The request made by the next step brings the payments up to date.
      pass: async () => moveTo('2027-05-31'),
      async split() {
        const { amount } = db
          .prepare('SELECT amount FROM transactions WHERE id = ?')
          .get(ids()[0]!)!;
        await ask(
          `mutation { splitTransaction(input: { transactionNodeId: "${ids()[0]}", splits: [{ amount: 1 }, { amount: ${Number(amount) - 1} }] }) { __typename } }`,
        );
      },
    };
    for (const step of steps.split(', ')) {
      // The second word picks a bill only where it names one. In "drop rule", "pass months" and
      // "split one" the lookup gives undefined, which those steps ignore.
      const [act, name] = step.split(' ') as [string, keyof typeof bills];
      await does[act]!(bills[name]);
    }
    // A null expectation stays null. Otherwise the id is cut to its row number, for example
    // "subscription_7" to 7.
    assert.deepEqual(values('subscription_id'), [
      expected && Number(bills[expected].replace('subscription_', '')),
    ]);
  });

test('saving a rule again after a lost response returns the same rule', async () => {
  const { save } = open();
  // Both requests carry the same `clientMutationId`, which marks the second as a repeat. A second
  // rule would have another id and fail the comparison.
  const send = () => save(BY_NAME, { customName: 'Once', clientMutationId: 'key' });
  assert.deepEqual(await send(), await send());
});
