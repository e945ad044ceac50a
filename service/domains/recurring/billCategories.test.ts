/*
 * Checks which category a transaction ends up in when a bill, a rule, the budget set-up and the
 * user each have a say. The tests open a household, change it through GraphQL mutations and then
 * read the resulting categories straight from the database. The order of the mutations is what is
 * under test, so each one is awaited before the next. Later steps rely on the state that earlier
 * ones left behind.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const BILLS = 'category_bills_utilities';

/**
 * Opens a household that has a bill with payments, and an unrelated purchase. Returns functions
 * with which the tests change the categories of these transactions.
 */
function open() {
  // Picks the active bill with the most payments in the bills category, since the tests below need
  // at least two payments to change separately.
  const { db, as } = openTestHousehold('2027-03-20');
  const user = as('payday');
  const bill = db
    .prepare(
      `SELECT subscription_id AS number, count(*) AS count FROM transactions
       JOIN subscriptions ON subscriptions.id = subscription_id
       WHERE transactions.user_id = 'user_payday' AND transactions.category_id = ? AND active
       GROUP BY 1 ORDER BY 2 DESC LIMIT 1`,
    )
    .get(BILLS) as { number: number; count: number };
  // The oldest payment comes first, so `payments[0]` and `payments[1]` are the same transactions
  // on each run.
  const payments = db
    .prepare('SELECT id FROM transactions WHERE subscription_id = ? ORDER BY date')
    .all(bill.number)
    .map(({ id }) => id as string);
  const purchase = db
    .prepare(
      `SELECT id, category_id AS category FROM transactions WHERE user_id = 'user_payday'
       AND subscription_id IS NULL AND category_id = 'category_groceries' ORDER BY date DESC`,
    )
    .get() as { id: string; category: string };
  // Mutations take this prefixed id, while the SQL queries here use the bare number.
  const id = `subscription_${bill.number}`;
  // Derives the input type from the mutation's name by capitalizing its first letter:
  // `splitTransaction` takes a `SplitTransactionInput!`. Asking only for `__typename` suits any
  // mutation that returns an object, because the tests read results from the database.
  const send = (name: string, input: object) =>
    user.ask(
      `mutation ($input: ${name[0]!.toUpperCase()}${name.slice(1)}Input!) { ${name}(input: $input) { __typename } }`,
      { input },
    );
  // Builds the criteria of a rule that matches by name, so a rule made from one transaction also
  // reaches others with the same `clean_name`.
  const sameName = (transactionId: string) => ({
    v1: {
      transactionNameIs: db
        .prepare('SELECT clean_name FROM transactions WHERE id = ?')
        .get(transactionId)!['clean_name'],
    },
  });
  // Submits the budget set-up with the bill either among the bills or among the uncategorized
  // subscriptions. The bill is in exactly one of the two lists, and the other is empty.
  const setUp = (isTicked: boolean) =>
    send('saveBudgetPlanAndUpdateSubscriptionCategories', {
      month: '2027-03-01',
      custom_income: 500_000,
      custom_bills: 100_000,
      subscriptionIdsBillsAndUtilities: isTicked ? [id] : [],
      subscriptionIdsUncategorized: isTicked ? [] : [id],
    });
  return {
    payments,
    purchase,
    // Without an argument, the rule is made from the bill's first payment and so applies to the
    // bill's payments.
    rule: (transactionId = payments[0]!) =>
      send('saveTransactionRule', {
        matchRules: sameName(transactionId),
        transactionCategoryId: 'category_gift',
      }),
    file: (transactionNodeId: string, category: string) =>
      send('setTransactionCategory', {
        transactionNodeId,
        transactionCategoryNodeId: `category_${category}`,
      }),
    fileBill: (category: string) =>
      send('setSubscriptionTransactionCategory', {
        subscriptionNodeId: id,
        transactionCategoryNodeId: `category_${category}`,
      }),
    // Splits off 100 into pets and gives the remainder no category of its own. The two amounts
    // must add up to the original, so that is read first.
    split(transactionNodeId: string) {
      const { amount } = db
        .prepare('SELECT amount FROM transactions WHERE id = ?')
        .get(transactionNodeId) as { amount: number };
      const splits = [
        { amount: 100, transactionCategoryNodeId: 'category_pets' },
        { amount: amount - 100 },
      ];
      return send('splitTransaction', { transactionNodeId, splits });
    },
    ways: {
      'by hand': {
        putOn: (transactionId: string) =>
          send('attachTransactionsToSubscription', {
            transactionNodeIds: [transactionId],
            subscriptionNodeId: id,
          }),
        takeOff: (transactionId: string) =>
          send('removeTransactionsFromSubscription', { transactionNodeIds: [transactionId] }),
      },
      'by a rule': {
        // Assigns the purchase through a rule on its name, where the variant by hand names the
        // transaction itself.
        putOn: (transactionId: string) =>
          send('saveTransactionRule', { matchRules: sameName(transactionId), subscriptionId: id }),
        // Deletes the household's rules altogether, so it also undoes a category rule made with
        // `rule`. Some tests use it for just that.
        takeOff: () => send('deleteAllTransactionRules', {}),
      },
    },
    deleteBill: () => send('deleteSubscription', { subscriptionId: id }),
    untick: () => setUp(false),
    tick: () => setUp(true),
    /**
     * Counts the bill's payments by category, such as "bills_utilities 5, gift 1". The parts of a
     * split payment count separately.
     */
    places: () =>
      db
        .prepare(
          `SELECT substr(category_id, 10) AS place, count(*) AS count FROM transactions
           WHERE subscription_id = ? AND hidden = 0 GROUP BY 1 ORDER BY 1`,
        )
        .all(bill.number)
        .map(({ place, count }) => `${String(place)} ${Number(count)}`)
        .join(', '),
    // Drops the nine characters of `category_`. SQL's `substr` in `places` counts from 1 and
    // JavaScript's `slice` from 0, so 10 there and 9 here cut at the same point.
    placeOf: (transactionId: string) =>
      String(
        db.prepare('SELECT category_id FROM transactions WHERE id = ?').get(transactionId)![
          'category_id'
        ],
      ).slice(9),
  };
}

type Household = ReturnType<typeof open>;

// Each entry is a way to reapply the bill's category to its payments. Functions such as
// `home.tick` can be handed to `then` without their object, because they use the variables of
// `open` and not `this`.
for (const [what, act] of Object.entries<(household: Household) => Promise<unknown>>({
  'the bill gets another category and then its old one': (home) =>
    home.fileBill('business_expense').then(() => home.fileBill('bills_utilities')),
  'the budget is set up': (home) => home.tick(),
  'the budget’s set-up first excludes the bill, and then includes it': (home) =>
    home.untick().then(home.tick),
  'the user categorizes the bill, and the set-up excludes and then includes it': (home) =>
    home.fileBill('bills_utilities').then(home.untick).then(home.tick),
})) {
  test(`a bill’s payments keep the user’s own categories when ${what}`, async () => {
    const home = open();
    const count = home.payments.length;
    // Makes sure that the payments all start in the bill's category, as the expected counts below
    // build on that.
    assert.equal(home.places(), `bills_utilities ${count}`);
    await home.file(home.payments[0]!, 'gift');
    await home.split(home.payments[1]!);
    // With 5 payments, one goes to gift and one is split. The 3 untouched payments and the split's
    // remainder make bills_utilities 4, next to gift 1 and pets 1.
    const expected = `bills_utilities ${count - 1}, gift 1, pets 1`;
    assert.equal(home.places(), expected);
    await act(home);
    assert.equal(home.places(), expected);
  });
}

// The first half covers a category that the user chose for the whole bill, the second half one
// that a rule set.
test('setting up the budget keeps categories that the user or a rule has chosen', async () => {
  const home = open();
  await home.fileBill('business_expense');
  const filed = home.places();
  await home.tick();
  assert.equal(home.places(), filed);

  // Starts from a new household, so that the bill's category from the first half can't affect the
  // rule.
  const other = open();
  await other.rule();
  const ruled = other.places();
  // A single entry means that the rule moved the bill's payments together. Otherwise the final
  // comparison could pass without the rule having done anything.
  assert.match(ruled, /^gift \d+$/);
  await other.untick();
  await other.tick();
  assert.equal(other.places(), ruled);
});

for (const way of ['by hand', 'by a rule'] as const)
  test(`a purchase assigned ${way} to a bill gets its old category back when removed from the bill`, async () => {
    const { purchase, fileBill, file, placeOf, ways } = open();
    const { putOn, takeOff } = ways[way];
    await putOn(purchase.id);
    assert.equal(placeOf(purchase.id), 'bills_utilities');
    // Changing the bill's category while the purchase is attached must not overwrite the category
    // it had before. Removal has to bring back groceries, not bills_utilities.
    await fileBill('business_expense');
    assert.equal(placeOf(purchase.id), 'business_expense');
    await takeOff(purchase.id);
    assert.equal(placeOf(purchase.id), 'groceries');

    // In the second round the user files the purchase while it is on the bill. That choice
    // outlives the removal, and it also wins when the purchase is attached again, although the
    // bill is now in business_expense.
    await putOn(purchase.id);
    await file(purchase.id, 'gift');
    await takeOff(purchase.id);
    assert.equal(placeOf(purchase.id), 'gift');
    await putOn(purchase.id);
    assert.equal(placeOf(purchase.id), 'gift');
  });

// Stacks a bill and then a category rule on one purchase and removes them in the same order. The
// purchase starts from its own groceries in one run and from the user's choice of pets in the
// other.
test('a purchase returns to its original category once its bill and its category rule are removed', async () => {
  for (const place of ['groceries', 'pets']) {
    const { purchase, file, placeOf, rule, ways } = open();
    await ways['by hand'].putOn(purchase.id);
    if (place === 'pets') await file(purchase.id, place);
    await rule(purchase.id);
    await ways['by hand'].takeOff(purchase.id);
    // The rule still applies after the bill is gone, and it outranks even the user's earlier
    // choice of pets.
    assert.equal(placeOf(purchase.id), 'gift');
    await ways['by a rule'].takeOff();
    assert.equal(placeOf(purchase.id), place);
  }
});

// The bill goes first, so the rule briefly points to a deleted bill. Deleting the rule afterwards
// must still lead back to groceries.
test('deleting a bill and the rule for its purchases restores the original category of a purchase', async () => {
  const { purchase, placeOf, deleteBill, ways } = open();
  await ways['by a rule'].putOn(purchase.id);
  await deleteBill();
  await ways['by a rule'].takeOff();
  assert.equal(placeOf(purchase.id), 'groceries');
});

// The reverse of the case above: the rule comes first and keeps gift while the purchase joins the
// bill. Once the rule is gone, the bill's category takes over instead of the original groceries.
test('a purchase gets its bill’s category once the rule that set another category is deleted', async () => {
  const { purchase, placeOf, rule, ways } = open();
  await rule(purchase.id);
  await ways['by hand'].putOn(purchase.id);
  assert.equal(placeOf(purchase.id), 'gift');
  await ways['by a rule'].takeOff();
  assert.equal(placeOf(purchase.id), 'bills_utilities');
});
