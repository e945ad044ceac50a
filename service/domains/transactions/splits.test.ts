/*
 * Tests splitting through the GraphQL API, from the first split to changing and removing it. Each
 * test opens its own household, so no state passes between them. Most add a manual transaction of
 * 500 cents, split it with the shared `SPLIT` mutation, and compare what the lists return before
 * and after. Together they cover the link to a recurring charge, the refusals, hidden
 * transactions, and which values parts copy, keep or take over from the whole.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { HIDDEN_HISTORY } from '../accounts/hiddenHistory.ts';

const SPLIT = `mutation ($id: ID!, $splits: [TransactionSplitInput!]!) { splitTransaction(input: { transactionNodeId: $id, splits: $splits }) {
  transaction { splitTransactions { id subscription { id } } } } }`;
/**
 * The parts are deliberately unequal: 500 becomes 100 and 400. The amount must exceed 100, or the
 * second part would be zero or negative and the split refused.
 */
const halves = (amount: number) => [{ amount: 100 }, { amount: amount - 100 }];

test('the parts of a split payment still belong to its recurring charge, and count as one payment', async () => {
  const { ask } = openTestHousehold('2027-03-31').as('sam');
  // Reads the newest listed payment. After the split the whole is hidden, so the same query
  // returns one of its parts.
  const read = async () =>
    (
      await ask(`{ viewer { transactions(serviceIds: ["service_netflix"], first: 1) { edges { node { id amount
      subscription { id amount expected_next_amount lastTransaction { amount } } } } } } }`)
    ).viewer.transactions.edges[0].node;
  const { id, amount, subscription } = await read();

  const { transaction } = (await ask(SPLIT, { id, splits: halves(amount) })).splitTransaction;
  assert.deepEqual(
    transaction.splitTransactions.map((part: { subscription: object }) => part.subscription),
    [{ id: subscription.id }, { id: subscription.id }],
  );
  // The charge's amounts and its last payment must still be those of the full payment, not of a
  // single part.
  assert.deepEqual((await read()).subscription, subscription);
});

test('a part of a manual transaction can be neither deleted alone nor split again', async () => {
  const { ask, refusal } = openTestHousehold('2027-03-31').addUser('ada');
  const added = await ask(
    'mutation { addManualTransaction(input: { name: "Market", amount: 500, date: "2027-03-30" }) { transaction { id } } }',
  );
  const { splitTransaction } = await ask(SPLIT, {
    id: added.addManualTransaction.transaction.id,
    splits: halves(500),
  });
  const [{ id }] = splitTransaction.transaction.splitTransactions;
  assert.equal(
    await refusal(
      `mutation { deleteManualTransaction(input: { transactionNodeId: "${id}" }) { deletedId } }`,
    ),
    'VALIDATION_FAILED',
  );
  // The amounts add up to the 100 of the first part, so the refusal comes from its being a part
  // and not from a wrong total.
  assert.equal(
    await refusal(SPLIT, { id, splits: [{ amount: 40 }, { amount: 60 }] }),
    'VALIDATION_FAILED',
  );
});

test('a transaction can be split only into parts that add up to its full amount', async () => {
  const { db, addUser } = openTestHousehold('2027-03-31');
  const { ask, refusal } = addUser('ada');
  const added = await ask(
    'mutation { addManualTransaction(input: { name: "Market", amount: 500, date: "2027-03-30" }) { transaction { id } } }',
  );
  const { id } = added.addManualTransaction.transaction;
  const listed = async () =>
    (await ask('{ viewer { transactionAmountSum transactions { edges { node { amount } } } } }'))
      .viewer;
  const whole = await listed();

  // Each case breaks one rule: a single part, a total of 499, and a correct total of 500 in which
  // one part has the opposite sign.
  for (const splits of [
    [{ amount: 500 }],
    [{ amount: 100 }, { amount: 399 }],
    [{ amount: 600 }, { amount: -100 }],
  ])
    assert.equal(await refusal(SPLIT, { id, splits }), 'VALIDATION_FAILED', JSON.stringify(splits));
  // A refused split must leave the list and the total untouched.
  assert.deepEqual(await listed(), whole);

  await ask(SPLIT, { id, splits: halves(500) });
  const split = await listed();
  // The whole leaves the list when its parts enter it. If it stayed, there would be three entries
  // and a sum of 1000.
  assert.deepEqual([split.transactions.edges.length, split.transactionAmountSum], [2, 500]);
  const UNSPLIT = `mutation { unsplitTransaction(input: { transactionNodeId: "${id}" }) { __typename } }`;
  await ask(UNSPLIT);
  assert.deepEqual(await listed(), whole);

  // Transactions of a hidden account stay hidden if they are split, and if the split is removed.
  db.prepare('UPDATE transactions SET hidden = ?').run(HIDDEN_HISTORY);
  // The parts copy the whole's `hidden` value without the bit for a split, so the bit for the
  // hidden account keeps them out of the list. Removing the split likewise clears only the split
  // bit of the whole.
  await ask(SPLIT, { id, splits: halves(500) });
  assert.deepEqual((await listed()).transactions.edges, []);
  await ask(UNSPLIT);
  assert.deepEqual((await listed()).transactions.edges, []);
});

test('parts that remain after the user changes a split keep their tags and tax marks', async () => {
  const { ask, refusal } = openTestHousehold('2027-03-31').addUser('ada');
  const add = async () =>
    (
      await ask(
        'mutation { addManualTransaction(input: { name: "Market", amount: 500, date: "2027-03-30" }) { transaction { id } } }',
      )
    ).addManualTransaction.transaction.id;
  // The second transaction is never split. It serves below as an id that belongs to no part.
  const [id, other] = [await add(), await add()];
  const split = async (splits: object[]) =>
    (
      await ask(
        `mutation ($id: ID!, $splits: [TransactionSplitInput!]!) {
          splitTransaction(input: { transactionNodeId: $id, splits: $splits }) { transaction {
            splitTransactions { id amount transactionTags { tagName } } } } }`,
        { id, splits },
      )
    ).splitTransaction.transaction.splitTransactions;

  // Gives a transaction one new tag and the tax mark, and returns the tags that it should then
  // show. The tax mark is a column of its own, but the API lists it as a tag, and first.
  const mark = async (transaction: string, tagName: string) => {
    const { made } = await ask(
      `mutation { made: createTransactionTag(input: { tagName: "${tagName}" }) { transactionTag { id } } }`,
    );
    await ask(
      `mutation ($id: ID!, $tag: ID!) {
        setTransactionTagsForTransaction(input: { transactionId: $id, transactionTagIds: [$tag] }) { __typename }
        setTransactionTaxDeductible(input: { transactionNodeId: $id, taxDeductible: true }) { __typename } }`,
      { id: transaction, tag: made.transactionTag.id },
    );
    return [{ tagName: 'Tax Deductible' }, { tagName }];
  };
  // The whole must be marked before the split, because a new part copies its tags and tax mark at
  // that moment.
  const ofWhole = await mark(id, 'Home');
  const [first, second] = await split(halves(500));
  assert.deepEqual([first.transactionTags, second.transactionTags], [ofWhole, ofWhole]);
  // From here on the first part differs from the whole, with Trip in place of Home. A part that
  // was recreated instead of kept would show Home again.
  const kept = { id: first.id, transactionTags: await mark(first.id, 'Trip') };
  assert.deepEqual(
    await split([
      { id: first.id, amount: 300 },
      { id: second.id, amount: 200 },
    ]),
    [
      { ...kept, amount: 300 },
      { ...second, amount: 200 },
    ],
  );

  // The amounts add up to 500, so only the second id can cause the refusal: another transaction,
  // the whole itself, or a part that is already named. The last one fails because `splitInto`
  // removes each former id from its set once it is used.
  for (const stranger of [other, id, first.id])
    assert.equal(
      await refusal(SPLIT, {
        id,
        splits: [
          { id: first.id, amount: 100 },
          { id: stranger, amount: 400 },
        ],
      }),
      'VALIDATION_FAILED',
    );
  // Leaving out the second part's id deletes that part. The entry without an id becomes a fresh
  // copy of the whole, so it has a new id and the tag Home.
  const [stayed, added, ...more] = await split([{ id: first.id, amount: 100 }, { amount: 400 }]);
  assert.deepEqual([stayed, more], [{ ...kept, amount: 100 }, []]);
  assert.notEqual(added.id, second.id);
  assert.deepEqual(added.transactionTags, ofWhole);
});

test('changing a split transaction also changes its parts, except where a part has its own value', async () => {
  const { ask } = openTestHousehold('2027-03-31').addUser('ada');
  const added = await ask(
    'mutation { addManualTransaction(input: { name: "Market", amount: 500, date: "2027-03-30" }) { transaction { id } } }',
  );
  const { id } = added.addManualTransaction.transaction;
  const own = {
    customName: 'Cheese',
    note: 'For Ann',
    transactionCategoryNodeId: 'category_groceries',
  };
  // The first part's name equals the name of the whole, so it does not count as its own value and
  // must follow the later rename. The second part differs in name and note.
  await ask(SPLIT, {
    id,
    splits: [
      { amount: 100, customName: 'Market' },
      { amount: 400, ...own },
    ],
  });

  // The last change sets the tax mark by its tag id. Neither part has a tax mark of its own, so
  // both must receive it.
  for (const change of [
    `renameTransaction(input: { transactionNodeId: "${id}", customName: "Fair" })`,
    `setTransactionNote(input: { transactionNodeId: "${id}", note: "In May" })`,
    `setTransactionsCategory(input: { transactionNodeIds: ["${id}"], transactionCategoryNodeId: "category_pets" })`,
    `setTransactionTagsForTransaction(input: { transactionId: "${id}", transactionTagIds: ["tag_standard_tax_deductible"] })`,
  ])
    await ask(`mutation { ${change} { __typename } }`);

  const { viewer } = await ask(`{ viewer { transactions { edges { node {
    shortName note category { label } taxDeductible } } } } }`);
  // `Object.values` follows the order of the fields in the query, so the expected arrays must list
  // name, note, category and tax mark in that order. The part created last comes first in the
  // list.
  assert.deepEqual(
    viewer.transactions.edges.map(({ node }: { node: object }) => Object.values(node)),
    [
      ['Cheese', 'For Ann', { label: 'Groceries' }, true],
      ['Fair', 'In May', { label: 'Pets' }, true],
    ],
  );
});
