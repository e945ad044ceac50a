/*
 * Checks spending sums, limits, averages and projections by writing rows straight into a test
 * database and reading the results through GraphQL. Many tests call `open` for an empty household
 * and fill it with the helpers that it returns; others use the sample users or simulated banks.
 * Amounts are in cents: purchases are positive, and refunds and income are negative. Rows in a
 * household accumulate, so later assertions in a test depend on what was added before them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { openWithBank } from '../recurring/testBanks.ts';

type Fields = Record<string, string | number | null>;
type Place = { amount: number; count: number; mostRecentTransaction: Record<string, string> };

/** Opens a household without data, to which the test adds its own transactions and bills. */
function open(today = '2027-03-20') {
  const household = openTestHousehold(today);
  const user = household.addUser('ada');
  // The column names and the values come from the same object, so their order matches the
  // placeholders. Returns the row number, which tests use to link transactions to a charge.
  const insert = (table: string, fields: Fields) => {
    const row = { user_id: 'user_ada', ...fields };
    const names = Object.keys(row);
    const sql = `INSERT INTO ${table} (${names.join()}) VALUES (${names.map(() => '?').join()})`;
    return Number(household.db.prepare(sql).run(...Object.values(row)).lastInsertRowid);
  };
  let count = 0;
  // `more` comes last, so a test can override any default, such as the type or the name. Returns
  // the id, which other rows need for `split_parent_id` or `paired_id`.
  const add = (date: string, amount: number, category: string, more: Fields = {}) => {
    const id = `transaction_${(count += 1)}`;
    const names = { bank_name: 'SHOP', clean_name: 'Shop', type: 'purchase' };
    const category_id = `category_${category}`;
    insert('transactions', { id, date, bank_date: date, amount, category_id, ...names, ...more });
    return id;
  };
  // The anchor is in January, which has 31 days, so `day` can be any day of a month, written with
  // two digits.
  const addCharge = (category: string, day: string, amount: number, more: Fields = {}) =>
    insert('subscriptions', {
      custom_name: category,
      service_type: 'bill',
      category_id: `category_${category}`,
      frequency: 12,
      anchor_date: `2024-01-${day}`,
      amount,
      ...more,
    });
  const viewer = async (fields: string) => (await user.ask(`{ viewer { ${fields} } }`)).viewer;
  return { ...household, user, add, addCharge, viewer };
}

/**
 * The end is exclusive, so the range includes 31 March but not 1 April.
 */
const MARCH = 'gteDate: "2027-03-01", ltDate: "2027-04-01"';
const total = (list: { amount: number }[]) => list.reduce((sum, { amount }) => sum + amount, 0);

/**
 * `earned` flips the sign: a paycheck of -500 counts as 500. The other two sums keep it, so an
 * ignored deposit stays -500. A transaction can be in two sums, like the one ignored in budgets,
 * or in none, like the one that was split.
 */
const CASES: [string, number, string, Fields, [spent: number, earned: number, ignored: number]][] =
  [
    ['a pending purchase', 500, 'groceries', { pending: 1 }, [500, 0, 0]],
    ['an uncategorized payment', 500, 'other', {}, [500, 0, 0]],
    ['a refund', -500, 'shopping', {}, [-500, 0, 0]],
    ['an uncategorized refund', -500, 'other', { type: 'refund' }, [-500, 0, 0]],
    ['an uncategorized deposit', -500, 'other', { type: 'deposit' }, [0, 0, -500]],
    ['uncategorized interest', -500, 'other', { type: 'interest' }, [0, 0, -500]],
    [
      'uncategorized cash that the user received',
      -500,
      'other',
      { type: 'cash', manual: 1 },
      [0, 0, -500],
    ],
    ['a paycheck', -500, 'income', {}, [0, 500, 0]],
    ['a payment in the category for income', 500, 'income', {}, [0, 0, 500]],
    ['a transfer', 500, 'transfer', {}, [0, 0, 500]],
    [
      'a purchase that the user categorized as a card payment',
      500,
      'credit_card_payment',
      {},
      [0, 0, 500],
    ],
    [
      'a transaction that is ignored in budgets',
      500,
      'pets',
      { ignored_from: 'budget' },
      [500, 0, 500],
    ],
    [
      'a transaction that is ignored everywhere',
      500,
      'pets',
      { ignored_from: 'everything' },
      [0, 0, 500],
    ],
    ['a transaction that was split', 500, 'pets', { hidden: 1 }, [0, 0, 0]],
  ];

test('all sums and charts agree on which transactions count as spending', async () => {
  const { add, viewer, db } = open();
  for (const [name, amount, category, more, [spent, earned, ignored]] of CASES) {
    // The cases share one household, so the row of the previous case must go first. Otherwise, it
    // would be part of the next sums.
    db.exec('DELETE FROM transactions');
    add('2027-03-05', amount, category, more);
    // `bars` has no date range. It can still be compared with the sums for March, because the
    // table holds just one transaction.
    const answer = await viewer(`
      spent: transactionAmountSum(${MARCH}, type: spent)
      earned: amountEarned(${MARCH})
      ignored: transactionAmountSum(${MARCH}, type: ignored)
      categories: spendingByCategories(${MARCH}) { amount }
      uncategorized: transactionCategoryByIconKey(iconKey: other) { transactionAmountSum(${MARCH}) }
      bars: transactionHistory(interval: week, metaCategory: spent) { amount }
      spendLimit { spendProjection { actualSpend { amount } } }`);
    const { actualSpend } = answer.spendLimit.spendProjection;
    assert.deepEqual([answer.spent, answer.earned, answer.ignored], [spent, earned, ignored], name);
    // An empty list adds up to 0, so cases that are not spending need no separate check.
    assert.deepEqual(
      [answer.categories, answer.bars, actualSpend].map(total),
      [spent, spent, spent],
      name,
    );
    const { transactionAmountSum } = answer.uncategorized;
    // A case in another category must add nothing here, even if it counts as spending.
    assert.equal(transactionAmountSum, category === 'other' ? spent : 0, name);
  }
});

test('a typo in the year of one transaction does not create a history of centuries', async () => {
  const { add, viewer } = open();
  add('1206-03-05', 700, 'shopping');
  const { days, years } = await viewer(`
    days: transactionHistory(interval: day) { date }
    years: transactionHistory(interval: year) { date }`);
  // A history since 1206 would have more than 800 years and almost 300,000 days. The bounds leave
  // the exact start open: 4000 days are almost eleven years.
  assert.ok(days.length < 4000 && years.length < 400);
  assert.equal(days.at(-1).date, '2027-03-20');
});

test('spending totals of categories and tags leave out transactions that are ignored everywhere', async () => {
  const { add, viewer } = open();
  // `tax_deductible` makes both rows match the tag and the meta category, so the same two rows
  // test all the totals.
  const bill = { service_id: null, tax_deductible: 1 };
  add('2027-03-05', 700, 'bills_utilities', bill);
  add('2027-03-06', 500, 'bills_utilities', { ...bill, ignored_from: 'everything' });
  const answer = await viewer(`
    bills: billsUtilitiesTransactionCategory {
      transactionAmountSum(${MARCH})
      transactionHistory(interval: month) { amount }
    }
    tagged: transactionHistory(interval: month, transactionTagIds: ["tag_standard_tax_deductible"]) { amount }
    transactionMetaCategory(metaCategoryName: taxDeductible) {
      spendingSummary(${MARCH}) { totalAmount totalNumTransactions }
    }`);
  assert.equal(answer.bills.transactionAmountSum, 700);
  // These histories have no date range, so their bars are added up. A total of 1200 would mean
  // that the ignored bill counts.
  assert.deepEqual([answer.bills.transactionHistory, answer.tagged].map(total), [700, 700]);
  assert.deepEqual(answer.transactionMetaCategory.spendingSummary, {
    totalAmount: 700,
    totalNumTransactions: 1,
  });
});

test('payments to a credit card count as spending only if the user has not added the card to the app', async () => {
  const { add, addCharge, viewer, user } = open();
  const { createManualDebt, createAppleCardAccount } = await user.ask(
    `mutation { createManualDebt(input: { type: "credit", name: "Card", currentBalanceCents: 0 }) {
         debt { accountNodeId } }
       createAppleCardAccount(input: {}) { account { id } } }`,
  );
  const CARD = 'credit_card_payment';
  const unlinked = addCharge(CARD, '03', 0, { service_type: CARD });
  const pay = (amount: number, payee: string, more: Fields = {}) =>
    add('2027-03-03', amount, CARD, {
      subscription_id: unlinked,
      service_id: `service_${payee}`,
      ...more,
    });
  const whole = pay(1, 'summit');
  // The inner call runs first and adds the hidden original. The outer call then adds its part.
  // Just the part counts, so spending is 1 + 20 = 21, not 41.
  pay(20, 'summit', { split_parent_id: pay(20, 'summit', { hidden: 1 }) });
  // This payment appears in two accounts: at the bank, and on a card that the user added manually.
  // Neither transaction counts as spending.
  const account_id = createManualDebt.debt.accountNodeId;
  // The card’s side must be added first, because the bank’s side stores its id.
  pay(300, 'copperline', { paired_id: add('2027-03-03', -300, CARD, { account_id }) });
  // An imported card statement shows the payment on another day, and doesn't link it to the bank's
  // transaction. The payment still doesn't count as spending.
  const imported = { account_id: createAppleCardAccount.account.id, import_id: 'import' };
  pay(50_000, 'apple_card');
  add('2027-03-05', -50_000, CARD, imported);
  // A payment to this payee is ignored instead of spent, although it has the same category and
  // charge as the first one.
  pay(4000, 'netflix');

  // The two sides of each payment to an added card cancel out, 300 - 300 and 50_000 - 50_000, so
  // they leave no trace in `ignored`, which is just the last payment of 4000.
  assert.deepEqual(
    await viewer(`
      spendingByCategories(${MARCH}) { amount percentSpend transactionCategory { iconKey } }
      ignored: transactionAmountSum(${MARCH}, type: ignored)
      largestNonSubscriptionTransactions(${MARCH}) { amount }`),
    {
      spendingByCategories: [
        { amount: 21, percentSpend: 100, transactionCategory: { iconKey: CARD } },
      ],
      ignored: 4000,
      largestNonSubscriptionTransactions: [],
    },
  );

  // None of these changes affects which payments count as spending. A payment to one of the user's
  // cards still doesn't count after the card is hidden.
  for (const change of [
    `requestDisableAccount(input: { accountId: "${account_id}" })`,
    `requestDisableAccount(input: { accountId: "${imported.account_id}" })`,
    `removeTransactionsFromSubscription(input: { transactionNodeIds: ["${whole}"] })`,
    `deleteSubscription(input: { subscriptionId: "subscription_${unlinked}" })`,
  ]) {
    // The changes build on each other: when the charge is deleted, both cards are already hidden
    // and `whole` no longer belongs to the charge.
    await user.ask(`mutation { ${change} { __typename } }`);
    const sums = await viewer(`
      spent: transactionAmountSum(${MARCH}, type: spent)
      ignored: transactionAmountSum(${MARCH}, type: ignored)`);
    assert.deepEqual(sums, { spent: 21, ignored: 4000 }, change);
  }
});

test('the list of frequent merchants groups purchases by displayed name, and deducts refunds', async () => {
  const { add, viewer } = open();
  for (const day of ['01', '02', '03'])
    add(`2027-03-${day}`, 400, 'dining_drinks', { clean_name: 'Cafe' });
  const grocer = { clean_name: 'Grocer' };
  // A split purchase counts as one visit, however many parts it has. With a count of 1, the grocer
  // is missing from the first list below.
  const whole = add('2027-03-01', 900, 'groceries', { ...grocer, hidden: 1 });
  for (const part of [500, 400])
    add('2027-03-01', part, 'groceries', { ...grocer, split_parent_id: whole });
  add('2027-03-04', 9000, 'shopping', { clean_name: 'Store' });
  // The name that the user gave wins over the cleaned one, so this row joins the others of
  // `Store`.
  add('2027-03-05', 1000, 'shopping', { clean_name: 'STR 12', custom_name: 'Store' });
  // The refund lowers the amount but raises the count: 9000 + 1000 - 2500 = 7500 from 3
  // transactions. It is also the latest of them, so the list shows its date.
  add('2027-03-06', -2500, 'shopping', { clean_name: 'Store' });
  add('2027-03-07', 8000, 'legal', { clean_name: 'Notary' });
  // Interest that was charged is a fee. The interest received in the next row is not.
  add('2027-03-08', 300, 'other', { clean_name: 'Interest', type: 'interest' });
  add('2027-03-09', -90, 'income', { type: 'interest' });

  // Turns each place into a line with its name, last date, count and amount, such as `Cafe
  // 2027-03-03 3 1200`.
  const places = async (more: string) =>
    (
      await viewer(`list: frequentNonSubscriptionTransactions(${MARCH}, ${more}) {
        amount count mostRecentTransaction { shortName date } }`)
    ).list.map(({ amount, count, mostRecentTransaction: last }: Place) =>
      [last['shortName'], last['date'], count, amount].join(' '),
    );
  assert.deepEqual(await places('limit: 8'), ['Store 2027-03-06 3 7500', 'Cafe 2027-03-03 3 1200']);
  // With this second visit, the grocer has 500 + 400 + 100 = 1000 and a count of 2, which is
  // enough for the list.
  add('2027-03-02', 100, 'groceries', grocer);
  assert.equal((await places('limit: 8'))[2], 'Grocer 2027-03-02 2 1000');
  // The notary’s single purchase of 8000 comes before the three transactions of `Store` with 7500,
  // so the amount decides the order, not the count.
  assert.deepEqual(await places('limit: 1, minCount: 1'), ['Notary 2027-03-07 1 8000']);
  assert.deepEqual((await viewer(`fees: feeTransactions(${MARCH}) { amount }`)).fees, [
    { amount: 300 },
  ]);
});

const SET_LIMIT =
  'mutation ($input: SetSpendLimitInput!) { setSpendLimit(input: $input) { __typename } }';

test('before the first spending limit applies, spending is compared with the user’s income', async () => {
  const { add, user, viewer } = open();
  // The average for a month uses the months before it: 1000 for January, (1000 + 5000) / 2 = 3000
  // for February and 9000 / 3 = 3000 for March.
  add('2026-12-01', -1000, 'income');
  add('2027-01-31', -5000, 'income');
  add('2027-02-28', -3000, 'income');
  const set = (amountCents: number, effectiveDate: string) =>
    user.refusal(SET_LIMIT, { input: { amountCents, effectiveDate } });
  // The values keep the order of the fields in the query: type, limit, income.
  const limit = async (date: string) =>
    Object.values(
      (
        await viewer(
          `spendLimit(date: "${date}") { spendLimitType amountInCents incomeFallbackAmountInCents }`,
        )
      ).spendLimit,
    );

  // A limit applies to the whole month of its date, so this one already holds on 1 February.
  await set(700, '2027-02-28');
  await set(900, '2027-03-20');
  // This date is in the same month as the one before, so 0 replaces 900.
  await set(0, '2027-03-21');
  assert.equal(await set(-1, '2027-03-20'), 'VALIDATION_FAILED');
  assert.equal(await set(99_999_901, '2027-03-20'), 'VALIDATION_FAILED');
  assert.deepEqual(await limit('2027-01-31'), ['income', null, 1000]);
  assert.deepEqual(await limit('2027-02-01'), ['spendLimit', 700, 3000]);
  // A limit of 0 is still a limit, unlike a missing one, and it carries over to months in the
  // future.
  for (const day of ['2027-03-31', '2027-05-01'])
    assert.deepEqual(await limit(day), ['spendLimit', 0, 3000], day);

  // Entered earnings take precedence over the average, even if they are 0. Clearing them with null
  // brings back the average of 1000.
  for (const [given, income] of [
    [4000, 4000],
    [0, 0],
    [null, 1000],
  ]) {
    await user.ask(
      `mutation { updateUserAttributes(input: { customEarningsCents: ${given} }) { __typename } }`,
    );
    assert.deepEqual(await limit('2027-01-31'), ['income', null, income]);
  }
  // The second purchase raises the spending to ten times the income, so the income counts as 0.
  for (const [spent, income] of [
    [9999, 1000],
    [1, 0],
  ] as const) {
    // The purchases add up: 9999 is just below ten times the income of 1000, and one more cent
    // reaches it.
    add('2026-12-15', spent, 'groceries');
    assert.deepEqual(await limit('2027-01-31'), ['income', null, income]);
  }
});

test('months without income also count toward the user’s average monthly income', async () => {
  // This manual transaction is older than the others. It moves the start of the history only in
  // the last case, where all rows are manual.
  const july = ['2026-07-05', 1000, 'groceries', { manual: 1 }] as const;
  // December’s 11_500 is divided by the three months up to February, which gives 3833. A month
  // that the history covers partly is left out, so January’s 500 does not count. In the last case,
  // seven full months come before March, but 700 / 3 = 233 shows that just three of them are
  // averaged.
  const cases: [
    rows: (readonly [string, number, string, Record<string, number>?])[],
    string,
    number,
  ][] = [
    [[['2026-12-01', -11_500, 'income']], '2026-12-01', 3833],
    [[['2026-12-01', -11_500, 'income'], july], '2026-12-01', 3833],
    [[['2027-01-12', -500, 'income'], ['2027-02-12', -700, 'income'], july], '2027-01-12', 700],
    // The history covers no full month, so the income of the previous month counts.
    [[['2027-02-12', -700, 'income'], july], '2027-02-12', 700],
    [[['2027-02-12', -700, 'income', { manual: 1 }], july], '2026-07-05', 233],
  ];
  for (const [rows, start, income] of cases) {
    const { add, viewer } = open('2027-03-20');
    for (const row of rows) add(...row);
    const { historyStart, spendLimit } = await viewer(
      'historyStart spendLimit { incomeFallbackAmountInCents }',
    );
    assert.deepEqual([historyStart, spendLimit.incomeFallbackAmountInCents], [start, income]);
  }
});

test('the average monthly income leaves out months whose paychecks the bank has not delivered', async () => {
  const { ada, link, unlink, passTo } = openWithBank();
  link('harborview');
  link('pinecrest');
  passTo('2027-04-20');
  // The other bank stays linked during the weeks in which this one is missing.
  await unlink('harborview');
  passTo('2027-05-25');
  link('harborview');
  const ask = async () =>
    (await ada.ask('{ viewer { historyStart spendLimit { incomeFallbackAmountInCents } } }'))
      .viewer;
  const { historyStart, spendLimit } = await ask();
  assert.equal(historyStart, '2027-02-24');
  // A month with missing paychecks would pull the average down, so it must reach at least two
  // paychecks, or 496_000 cents.
  const twoPaychecks = 2 * 248_000;
  assert.ok(spendLimit.incomeFallbackAmountInCents >= twoPaychecks, JSON.stringify(spendLimit));
  passTo('2027-08-25');
  // Links a bank that receives no paychecks, because it has no checking account. Such a bank does
  // not change the start of the history.
  link('copperline');
  assert.equal((await ask()).historyStart, historyStart);
});

test('in a month with a budget, the budget replaces the spending limit', async () => {
  const { as, db } = openTestHousehold('2027-03-20');
  const query = `{ viewer {
    budgetPlan(month: "2027-03-01") { amountBudgetedWithRecurring custom_income }
    spendLimit { spendLimitType amountInCents incomeFallbackAmountInCents spendProjection { actualSpend { amount } } }
    earlier: spendLimit(date: "2026-05-01") { spendLimitType }
    spent: transactionAmountSum(${MARCH}, type: spent) } }`;
  // This sample user has a budget for March, and a limit that begins twelve months before today.
  // So May 2026, which is checked as `earlier`, uses the limit.
  const sam = as('sam');
  db.exec(`UPDATE transactions SET ignored_from = 'budget'
           WHERE clean_name = 'Monthly Service Fee' AND date = '2027-03-01'`);
  const input = { amountCents: 900, effectiveDate: '2027-03-20' };
  // The amount itself is within the allowed range. It is refused because the month has a budget.
  assert.equal(await sam.refusal(SET_LIMIT, { input }), 'VALIDATION_FAILED');
  const { budgetPlan, spendLimit, earlier, spent } = (await sam.ask(query)).viewer;
  assert.deepEqual([spendLimit.spendLimitType, earlier.spendLimitType], ['budget', 'spendLimit']);
  assert.equal(spendLimit.amountInCents, budgetPlan.amountBudgetedWithRecurring);
  assert.equal(spendLimit.incomeFallbackAmountInCents, budgetPlan.custom_income);
  // With a budget, the projection leaves out transactions that are ignored in budgets, while the
  // plain sum includes them. The difference is the fee of 1200 from above.
  assert.equal(total(spendLimit.spendProjection.actualSpend), spent - 1200);
});

const projectionOf = (date: string) => `spendLimit(date: "${date}") { spendProjection {
  status spendProjectionEnabled spendingCurve actualSpend { amount }
  projectedRecurringSpend { amount } projectedNonRecurringSpend { amount }
  projectedRecurringCharges { amount: chargeAmount } } }`;

test('projected spending adds up what was spent, open charges and the usual daily spending', async () => {
  const { db, add, addCharge, viewer } = open('2027-03-20');
  const project = async (date: string) =>
    (await viewer(projectionOf(date))).spendLimit.spendProjection;
  add('2027-03-02', 1000, 'groceries');
  // No full month comes before March yet, so there is nothing to average.
  assert.equal((await project('2027-03-20')).status, 'not_enough_data');

  // The usual daily spending comes from February, the only full month: $100.01 in 28 days, without
  // the rent.
  add('2027-01-15', 99_999, 'groceries');
  add('2027-02-10', 10_001, 'groceries');
  const rent = addCharge('home_housing', '01', 50_000);
  add('2027-02-01', 50_000, 'home_housing', { subscription_id: rent });
  // This payment settles the charge for March, so the rent counts as spent and is not projected
  // again.
  add('2027-03-01', 50_000, 'home_housing', { subscription_id: rent });
  addCharge('bills_utilities', '25', 7000);
  // After a week, an overdue bill is no longer projected, because it may have been paid in cash. So
  // only the second of these two bills counts.
  addCharge('bills_utilities', '12', 900, { manual: 1, start_date: '2027-03-01' });
  addCharge('bills_utilities', '13', 600, { manual: 1, start_date: '2027-03-01' });
  // The charges that must not count have the amounts 1 to 4, so a wrong total shows which of them
  // slipped in.
  addCharge('bills_utilities', '25', 1, { active: 0 });
  addCharge('savings_transfer', '25', 2);
  // The user marked this charge as paid, so it is no longer projected, although the bank has not
  // delivered the payment.
  const paid = addCharge('bills_utilities', '27', 4);
  db.prepare("INSERT INTO subscription_payments VALUES (?, '2027-03-27', 4)").run(paid);
  // A charge without a category gets the category of its last payment. Here, this is a transfer, so
  // the charge is not projected as spending.
  const unfiled = addCharge('pets', '26', 3, { category_id: null });
  add('2027-02-26', 3, 'savings_transfer', { subscription_id: unfiled });

  const march = await project('2027-03-20');
  const parts = [
    march.actualSpend,
    march.projectedRecurringSpend,
    march.projectedNonRecurringSpend,
  ];
  assert.deepEqual([march.status, march.spendProjectionEnabled], ['ok', false]);
  // Spent: 1000 + 50_000. Open charges: 7000 + 600. Usual spending: 11 days are left after 20
  // March, and 10_001 * 11 / 28 is 3929 after rounding.
  assert.deepEqual(parts.map(total), [51_000, 7600, Math.round((10_001 * 11) / 28)]);
  assert.equal(total(march.projectedRecurringCharges), 7600);
  // Index 19 is 20 March, which is today. The overdue 600 is not included yet: it is added at
  // index 20.
  assert.equal(march.spendingCurve[19], 51_000);
  assert.equal(march.spendingCurve.at(-1), total(parts.flat()));

  // The history begins on 15 January, so no full month comes before January. Its status is still
  // `ok`, because the month is over and its curve ends at what was spent.
  const january = await project('2027-01-31');
  assert.deepEqual([january.status, january.spendingCurve.at(-1)], ['ok', 99_999]);
});

// The sample data moves with today’s date, so this covers the first and the last day of a month
// and a leap day.
for (const today of ['2027-03-01', '2027-03-31', '2028-02-29']) {
  test(`on ${today}, the sample users include one with bank fees and one with a low balance`, async () => {
    const { as } = openTestHousehold(today);
    // The month before `today`: `02` for the two dates in March and `01` for the one in February.
    const month = `${today.slice(0, 4)}-${today.includes('-03-') ? '02' : '01'}`;
    const period = `gteDate: "${month}-01", ltDate: "${today.slice(0, 7)}-01"`;
    const query = `{ viewer { hasLowAccountBalanceAfterFLA ${projectionOf(today)}
      spendingByCategories(${period}) { transactionCategory { iconKey } }
      feeTransactions(${period}) { id }
      uncategorized: transactionsCount(${period}, transactionCategoryIds: ["category_other"])
      flaggedTransaction { totalCount(${period}) } } }`;
    const [sam, limits, nobody] = await Promise.all(
      ['sam', 'limits', 'new'].map(async (name) => (await as(name).ask(query)).viewer),
    );
    const low = [sam, limits, nobody].map((user) => user.hasLowAccountBalanceAfterFLA);
    assert.deepEqual(low, [false, true, false]);
    assert.ok(sam.feeTransactions.length >= 4 && sam.uncategorized >= 4);
    assert.ok(sam.flaggedTransaction.totalCount >= 1);
    assert.match(JSON.stringify(limits.spendingByCategories.slice(0, 5)), /credit_card_payment/);

    for (const { spendProjection: projection } of [sam.spendLimit, limits.spendLimit]) {
      const { actualSpend, projectedRecurringSpend, projectedNonRecurringSpend } = projection;
      const parts = [...actualSpend, ...projectedRecurringSpend, ...projectedNonRecurringSpend];
      // This also holds on the last day of a month, when nothing is left to project.
      assert.equal(projection.spendingCurve.at(-1), total(parts));
    }
  });
}

test('a category’s share of spending is a whole percentage, both with and without bills', async () => {
  const { add, viewer } = open();
  add('2027-03-01', 600, 'bills_utilities');
  add('2027-03-02', 200, 'groceries');
  add('2027-03-03', 100, 'pets', { tax_deductible: 1 });
  // A category with more refunds than purchases has 0%, and does not raise the other percentages.
  add('2027-03-04', -800, 'shopping');
  const { list, tags } = await viewer(`
    list: spendingByCategories(${MARCH}) { percentSpend percentSpendExcludingBills }
    tags: spendingByTransactionTags(${MARCH}) { percentSpend }`);
  // The purchases add up to 900, so 600, 200 and 100 give 67, 22 and 11. Without the bills, 300
  // remain, so 200 and 100 give 67 and 33, and the bills get 0.
  assert.deepEqual(list.map(Object.values), [
    [67, 0],
    [22, 67],
    [11, 33],
    [0, 0],
  ]);
  // This is a share of all spending, 100 / 900, not of the tagged spending, which would give 100.
  assert.equal(tags[0].percentSpend, 11);
});

test('a new spending limit replaces limits that were set for later months', async () => {
  const { user, viewer } = open();
  await user.ask(SET_LIMIT, { input: { amountCents: 900, effectiveDate: '2027-03-01' } });
  // The second call has the earlier date. Its limit begins on 1 February and removes the one for
  // March, which would otherwise still give 900.
  await user.ask(SET_LIMIT, { input: { amountCents: 700, effectiveDate: '2027-02-28' } });
  assert.equal((await viewer('spendLimit { amountInCents }')).spendLimit.amountInCents, 700);
});

test('on the last day of a month, the projection equals what was spent', async () => {
  const { add, addCharge, viewer, moveTo } = open('2028-02-28');
  add('2028-02-01', 3100, 'groceries');
  // February has no day 31, so the charge falls on its last day, here the 29th.
  addCharge('bills_utilities', '31', 7000);
  // Index 27 is 28 February, so this returns the last two points of the curve.
  const end = async () =>
    (await viewer(projectionOf('2028-02-29'))).spendLimit.spendProjection.spendingCurve.slice(27);
  // One day is left, and it gets the open charge: 3100 + 7000. No usual spending is added, because
  // no full month comes before.
  assert.deepEqual(await end(), [3100, 10_100]);
  // On the 29th no day is left, and on 1 March the month is over. Either way, the unpaid charge
  // drops out of the curve.
  for (const today of ['2028-02-29', '2028-03-01']) {
    moveTo(today);
    assert.deepEqual(await end(), [3100, 3100], today);
  }
});

test('a checking balance of $50 is low, but one of $50.01 is not', async () => {
  const { as, db } = openTestHousehold('2027-03-20');
  const limits = as('limits');
  for (const balance of [5000, 5001]) {
    // Changes all checking accounts in the database, so another account of this type cannot affect
    // the answer.
    db.prepare("UPDATE accounts SET balance = ? WHERE custom_type = 'checking'").run(balance);
    const { viewer } = await limits.ask('{ viewer { isLow: hasLowAccountBalanceAfterFLA } }');
    assert.equal(viewer.isLow, balance === 5000);
  }
});
