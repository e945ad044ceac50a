/*
 * Checks how `replaceByBank` swaps manual transactions for the ones that the bank delivers later.
 * Manual entries and edits go through the real mutations, while bank rows are inserted directly,
 * as both kinds then meet in one account. The first part covers an edited, a split and an
 * untouched entry, and the second part covers the choice between two candidates.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { replaceByBank, latestSequence } from './manualTransactions.ts';

test('when a bank transaction replaces a manual one, the user’s edits are kept', async () => {
  const { as, db } = openTestHousehold('2027-03-31');
  const { ask } = as('sam');
  const enter = async (amount: number) =>
    (
      await ask(`mutation { addManualTransaction(input: { name: "Market", amount: ${amount},
        date: "2027-03-20", accountNodeId: "account_sam_checking" }) { transaction { id } } }`)
    ).addManualTransaction.transaction.id;
  // Each amount stands for one case, which makes the rows easy to tell apart in the sorted result:
  // 701 is edited, 702 is split and 703 stays as entered.
  const [changed, split, untouched] = [await enter(701), await enter(702), await enter(703)];
  // The bank delivers only one purchase of 703 cents, so one of the two manual purchases must
  // remain.
  await enter(703);
  const { id: billNumber } = db
    .prepare("SELECT id FROM subscriptions WHERE user_id = 'user_sam' AND visible = 1")
    .get()!;
  const bill = `subscription_${String(billNumber)}`;
  // GraphQL runs the fields of a mutation one after another. The category is set after the bill is
  // attached, so the user's choice comes last.
  await ask(
    `mutation ($id: ID!, $split: ID!, $bill: ID!) {
      attachTransactionsToSubscription(input: { transactionNodeIds: [$id], subscriptionNodeId: $bill }) { __typename }
      renameTransaction(input: { transactionNodeId: $id, customName: "Mine" }) { __typename }
      setTransactionNote(input: { transactionNodeId: $id, note: "For Mia" }) { __typename }
      setTransactionCategory(input: { transactionNodeId: $id, transactionCategoryNodeId: "category_pets" }) { __typename }
      setTransactionIgnored(input: { transactionNodeId: $id, ignored: budget }) { __typename }
      setTransactionTagsForTransaction(input: { transactionId: $id,
        transactionTagIds: ["tag_sam_kids", "tag_standard_tax_deductible"] }) { __typename }
      splitTransaction(input: { transactionNodeId: $split, splits: [{ amount: 2 }, { amount: 700 }] }) { __typename } }`,
    { id: changed, split, bill },
  );

  // Must be read after the manual entries and before the deliveries, because it marks where the
  // new bank rows begin.
  const known = latestSequence(db);
  // The bank rows are dated two days after the manual ones, and they bring their own name, note
  // and ignored state, so the result shows which side wins. `?1 = 703` sets the tax flag on that
  // row alone.
  const deliver = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, amount, bank_name, clean_name,
       category_id, type, custom_name, note, ignored_from, tax_deductible)
     VALUES (?2, 'user_sam', 'account_sam_checking', '2027-03-22', '2027-03-22', ?1,
       'SHOP', 'Shop', 'category_groceries', 'purchase', 'By rule', 'Bank', 'everything', ?1 = 703)`,
  );
  for (const amount of [701, 702, 703]) deliver.run(amount, `transaction_${amount}`);
  replaceByBank(db, 'account_sam_checking', known);

  const { viewer, ...gone } = await ask(
    `query ($a: ID!, $b: ID!, $c: ID!) {
      a: node(id: $a) { id } b: node(id: $b) { id } c: node(id: $c) { id }
      viewer { transactions(gteDate: "2027-03-20", gteAmount: 0, ltAmount: 704, order: "amount",
        accountIds: ["account_sam_checking"]) { edges { node { amount shortName note category { iconKey }
          ignoredFrom subscription { id } transactionTags { id } splitParentTransaction { id } } } } } }`,
    { a: changed, b: split, c: untouched },
  );
  // The first of the two entries of 703 is the one that was replaced.
  assert.deepEqual(gone, { a: null, b: null, c: null });
  const entered = {
    shortName: 'Market',
    note: null,
    category: { iconKey: 'other' },
    ignoredFrom: null,
    subscription: null,
    transactionTags: [],
  };
  const ofSplit = { splitParentTransaction: { id: 'transaction_702' } };
  // The edited 701 keeps the user's values over those of the bank row. The parts of 702 now belong
  // to the bank's transaction. Of the two rows of 703, one is the remaining manual entry, and the
  // other is the bank row with its own values, since the entry it replaced had no edits.
  assert.deepEqual(
    viewer.transactions.edges.map(({ node }: { node: object }) => node),
    [
      { amount: 2, ...entered, ...ofSplit },
      { amount: 700, ...entered, ...ofSplit },
      {
        amount: 701,
        shortName: 'Mine',
        note: 'For Mia',
        category: { iconKey: 'pets' },
        ignoredFrom: 'budget',
        subscription: { id: bill },
        transactionTags: [{ id: 'tag_standard_tax_deductible' }, { id: 'tag_sam_kids' }],
        splitParentTransaction: null,
      },
      { amount: 703, ...entered, splitParentTransaction: null },
      {
        amount: 703,
        shortName: 'By rule',
        note: 'Bank',
        category: { iconKey: 'groceries' },
        ignoredFrom: 'everything',
        subscription: null,
        transactionTags: [{ id: 'tag_standard_tax_deductible' }],
        splitParentTransaction: null,
      },
    ],
  );

  // If two bank transactions match a manual one, the one with the nearest date replaces it.
  const earlier = latestSequence(db);
  const id = await enter(705);
  // The note works as a marker: it moves to whichever bank row replaces the manual one.
  db.prepare("UPDATE transactions SET note = 'Near' WHERE id = ?").run(id);
  // Both rows start on March 22, and `near` is then moved to March 21. That is one day from the
  // manual entry of March 20, against two for `far`. As `far` is inserted first, taking the first
  // match would fail the test.
  for (const name of ['far', 'near']) deliver.run(705, name);
  db.exec("UPDATE transactions SET bank_date = '2027-03-21' WHERE id = 'near'");
  replaceByBank(db, 'account_sam_checking', earlier);
  const { near } = db.prepare("SELECT id AS near FROM transactions WHERE note = 'Near'").get()!;
  assert.equal(near, 'near');
});
