/*
 * Exercises the budget mutations and queries through GraphQL, with the date that each household
 * sees set by the test. `open` creates the household and returns helpers bound to one user: `send`
 * performs a mutation, `refusal` returns the error code, and `plan`, `figures` and `viewer` read
 * the result back. Most expected numbers follow from one rule: income minus bills, category
 * budgets and the rest equals savings. Tests that need realistic spending use the user `sam`, the
 * others start from the user `new`. A test shares one household across its steps, so their order
 * matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const PLAN = `id custom_income custom_bills savings_target everythingElseBudgetItem { amount }
  budgetItems { id amount transactionCategory { id } }`;

/**
 * Maps each mutation to the name of its GraphQL input type, which `source` needs to declare
 * `$input`. A mutation that is missing here can't be passed to `send` or `refusal`, because `Name`
 * is derived from these keys.
 */
const INPUTS = {
  editBudgetPlan: 'EditBudgetPlanInput',
  addBudgetItemForBudgetPlan: 'AddBudgetItemForBudgetPlanInput',
  editBudgetItem: 'EditBudgetItemInput',
  deleteBudgetItem: 'DeleteBudgetItemInput',
  resetBudgetPlanDefault: 'ResetBudgetPlanDefaultInput',
  saveBudgetPlanAndUpdateSubscriptionCategories:
    'SaveBudgetPlanAndUpdateSubscriptionCategoriesInput',
  deleteCustomTransactionCategory: 'DeleteCustomTransactionCategoryInput',
  editCustomTransactionCategoryWithCategoryType:
    'EditCustomTransactionCategoryWithCategoryTypeInput',
  setTransactionIgnored: 'SetTransactionIgnoredInput',
};
type Name = keyof typeof INPUTS;
const SAVE = 'saveBudgetPlanAndUpdateSubscriptionCategories';

/**
 * Leaves 500,000 - 200,000 - 70,000 = 230,000 for everything else when there are no category
 * budgets. Later expectations start from this number.
 */
const SET_UP = {
  month: '2027-03-01',
  custom_income: 500_000,
  custom_bills: 200_000,
  savings_target: 70_000,
  subscriptionIdsBillsAndUtilities: [],
  subscriptionIdsUncategorized: [],
};

/**
 * The default date lies well inside March 2027, so only the March budget can be saved unless a
 * test calls `moveTo` or passes another date.
 */
function open(name = 'new', today = '2027-03-20') {
  const household = openTestHousehold(today);
  const user = household.as(name);
  // Asks only for `__typename`, so the tests check the stored state with a separate query instead
  // of relying on the mutation's answer.
  const source = (mutation: Name) =>
    `mutation ($input: ${INPUTS[mutation]}!) { ${mutation}(input: $input) { __typename } }`;
  const viewer = async (fields: string) => (await user.ask(`{ viewer { ${fields} } }`)).viewer;
  const plan = async (day = today, fields = PLAN) =>
    (await viewer(`budgetPlan(month: "${day}") { ${fields} }`)).budgetPlan;
  // Spreads the household too, so that tests can take `db`, `moveTo` and `as` from the same
  // object.
  return {
    ...household,
    user,
    viewer,
    plan,
    send: (mutation: Name, input: object) => user.ask(source(mutation), { input }),
    // Gives the error code of a refused mutation, or null if the mutation went through. In that
    // case its change has really been made.
    refusal: (mutation: Name, input: object) => user.refusal(source(mutation), { input }),
    /** Returns the category budgets, the budget for everything else, and the savings target. */
    async figures(day = today) {
      // The savings target is null when the plan has none. Otherwise it reflects what the other
      // amounts leave over, so it can differ from the target that was sent.
      const { budgetItems, everythingElseBudgetItem, savings_target } = await plan(day);
      const items = budgetItems.map(({ amount }: { amount: number }) => amount);
      return [items, everythingElseBudgetItem.amount, savings_target];
    },
  };
}

test('changing one amount of a budget adjusts the other amounts', async () => {
  const { send, plan, figures, viewer } = open();
  assert.equal(await plan(), null);
  await send(SAVE, SET_UP);
  const { id: budgetPlanId } = await plan();
  const dining = { budgetPlanId, transactionCategoryId: 'category_dining_drinks', amount: 30_000 };
  await send('addBudgetItemForBudgetPlan', dining);
  // This id stays valid for the later steps, although the same category is added again and the
  // budget is saved again in between.
  const budgetItemId = (await plan()).budgetItems[0].id;

  // Each step starts from the figures of the step before. Raising dining from 30,000 to 50,001
  // takes 20,001 from the rest: 200,000 becomes 179,999. Raising it to 300,000 would make the rest
  // negative, so the rest stops at 0 and savings drop from 70,000 to 0. Raising bills to 250,000
  // leaves the rest alone, so savings become 500,000 - 250,000 - 300,000 = -50,000. A target of
  // 400,000 can't be met: with the rest at 0, only 250,000 remains.
  const steps: [Name, object, unknown[]][] = [
    ['addBudgetItemForBudgetPlan', dining, [[30_000], 200_000, 70_000]],
    [SAVE, SET_UP, [[30_000], 200_000, 70_000]],
    ['editBudgetItem', { budgetItemId, amount: 50_001 }, [[50_001], 179_999, 70_000]],
    ['editBudgetItem', { budgetItemId, amount: 300_000 }, [[300_000], 0, 0]],
    ['deleteBudgetItem', { budgetItemId, savingsTarget: 1 }, [[], 300_000, 0]],
    ['editBudgetPlan', { budgetPlanId, custom_bills: 250_000 }, [[], 300_000, -50_000]],
    ['editBudgetPlan', { budgetPlanId, savings_target: 10_000 }, [[], 240_000, 10_000]],
    ['editBudgetPlan', { budgetPlanId, savings_target: 400_000 }, [[], 0, 250_000]],
    [
      'editBudgetPlan',
      { budgetPlanId, everything_else_amount: 7, savings_target: 1 },
      [[], 7, 249_993],
    ],
    [SAVE, { ...SET_UP, savings_target: null }, [[], 300_000, null]],
    ['editBudgetPlan', { budgetPlanId, custom_income: 0 }, [[], 300_000, null]],
    [SAVE, { ...SET_UP, custom_bills: 600_000, savings_target: null }, [[], 0, null]],
  ];
  // Sends every step twice and checks only afterwards, so a mutation that added its amount again
  // on a repeated request would fail here. This includes the deletion, whose item no longer exists
  // the second time.
  for (const [mutation, input, expected] of steps) {
    await send(mutation, input);
    await send(mutation, input);
    assert.deepEqual(await figures(), expected, `${mutation} ${JSON.stringify(input)}`);
  }

  const givenFigures = async () => {
    const { custom_income, custom_bills } = await plan();
    return [custom_income, custom_bills];
  };
  // A budget with an income of 0 and bills of 0 is still a complete budget.
  await send('editBudgetPlan', { budgetPlanId, custom_income: 0, custom_bills: 0 });
  assert.deepEqual(await givenFigures(), [0, 0]);
  assert.equal((await viewer('hasActivatedBudget')).hasActivatedBudget, true);
  // Resetting stores null, which differs from the 0 above: the bills keep their 0, and a budget
  // without an income of its own no longer counts as activated.
  await send('resetBudgetPlanDefault', { budgetPlanId, custom_income: true });
  assert.deepEqual(await givenFigures(), [null, 0]);
  assert.equal((await viewer('hasActivatedBudget')).hasActivatedBudget, false);
});

test('each month gets its own copy of the budget, and the copies of past months cannot be edited', async () => {
  const { send, refusal, plan, figures, moveTo } = open();
  await send(SAVE, SET_UP);
  const march = await plan();
  const pets = { transactionCategoryId: 'category_pets', amount: 5000 };
  await send('addBudgetItemForBudgetPlan', { ...pets, budgetPlanId: march.id });
  // On 20 March, neither the month before the budget nor the month after it has a plan.
  assert.deepEqual([await plan('2027-02-28'), await plan('2027-04-01')], [null, null]);

  // Skips April completely. The April check below shows that a month gets its copy even if nobody
  // opened the budget during it.
  moveTo('2027-05-10');
  const may = await plan('2027-05-31');
  await send('editBudgetItem', { budgetItemId: may.budgetItems[0].id, amount: 9000 });
  // Only May changes: 225,000 + 5000 - 9000 = 221,000. April and March keep 5000 for pets and
  // 225,000 for the rest, which shows that the copies don't share items.
  assert.deepEqual(await figures('2027-05-01'), [[9000], 221_000, 70_000]);
  assert.deepEqual(await figures('2027-04-01'), [[5000], 225_000, 70_000]);
  assert.deepEqual(await figures('2027-03-01'), [[5000], 225_000, 70_000]);
  // Items have an id per month, so the March item must be read again. The id from May would lead
  // to an open month.
  const [{ id: budgetItemId }] = (await plan('2027-03-01')).budgetItems;
  for (const [mutation, input] of [
    ['editBudgetPlan', { budgetPlanId: march.id, custom_bills: 1 }],
    ['resetBudgetPlanDefault', { budgetPlanId: march.id, custom_bills: true }],
    ['addBudgetItemForBudgetPlan', { ...pets, budgetPlanId: march.id }],
    ['editBudgetItem', { budgetItemId, amount: 1 }],
    ['deleteBudgetItem', { budgetItemId }],
  ] as const)
    assert.equal(await refusal(mutation, input), 'VALIDATION_FAILED', mutation);
});

test('an invalid budget change is refused and changes nothing', async () => {
  const { send, refusal, plan, as } = open();
  await send(SAVE, SET_UP);
  const before = await plan();
  const budgetPlanId = before.id;
  // Reads ids that belong to another user. They exist, so a refusal shows that the lookup is
  // limited to the user who asks.
  const { viewer: sam } = await as('sam').ask(
    `{ viewer { budgetPlan(month: "2027-03-01") { ${PLAN} } subscriptions(first: 1) { edges { node { id } } } } }`,
  );
  const budgetItemId = sam.budgetPlan.budgetItems[0].id;
  const add = { budgetPlanId, transactionCategoryId: 'category_pets', amount: 1 };

  // Covers plans, items and bills of another user, a month that is over, amounts outside the
  // allowed range, and categories that can't have a budget. In the save with a foreign bill, the
  // income of 1 is valid and is written before the bill is looked up, so this case also needs the
  // whole change to be undone.
  const cases: [Name, object][] = [
    ['editBudgetPlan', { budgetPlanId: sam.budgetPlan.id, custom_income: 1 }],
    ['resetBudgetPlanDefault', { budgetPlanId: sam.budgetPlan.id, custom_income: true }],
    ['addBudgetItemForBudgetPlan', { ...add, budgetPlanId: sam.budgetPlan.id }],
    ['editBudgetItem', { budgetItemId, amount: 1 }],
    ['deleteBudgetItem', { budgetItemId }],
    [
      SAVE,
      {
        ...SET_UP,
        custom_income: 1,
        subscriptionIdsUncategorized: [sam.subscriptions.edges[0].node.id],
      },
    ],
    [SAVE, { ...SET_UP, month: '2027-02-01' }],
    [SAVE, { ...SET_UP, custom_bills: -1 }],
    ['editBudgetPlan', { budgetPlanId, everything_else_amount: -1 }],
    ['editBudgetPlan', { budgetPlanId, custom_income: 999_999_901 }],
    ['addBudgetItemForBudgetPlan', { ...add, amount: -1 }],
    ['addBudgetItemForBudgetPlan', { ...add, transactionCategoryId: 'category_income' }],
    ['addBudgetItemForBudgetPlan', { ...add, transactionCategoryId: 'category_bills_utilities' }],
  ];
  for (const [mutation, input] of cases) {
    assert.equal(await refusal(mutation, input), 'VALIDATION_FAILED', JSON.stringify(input));
  }
  // One comparison after all the cases is enough, because a change left behind by any of them
  // would still be visible in the plan.
  assert.deepEqual(await plan(), before);
});

/**
 * Three ways in which a category stops being a spending category. The empty input is enough for
 * the deletion, because the test adds the category id itself.
 */
const goneCases: [string, Name, object][] = [
  ['is deleted', 'deleteCustomTransactionCategory', {}],
  [
    'no longer counts as spending',
    'editCustomTransactionCategoryWithCategoryType',
    { categoryType: 'ignored' },
  ],
  [
    'now counts as income',
    'editCustomTransactionCategoryWithCategoryType',
    { categoryType: 'earning' },
  ],
];
for (const [what, mutation, input] of goneCases) {
  test(`the budget of a category that ${what} is added to the budget for everything else`, async () => {
    const { send, plan, figures, user } = open();
    await send(SAVE, SET_UP);
    const made = await user.ask(`mutation { made: createCustomTransactionCategoryWithCategoryTypes(
      input: { label: "Boat", iconKey: "ship", color: "#3560D0", categoryType: expense }) { transactionCategory { id } } }`);
    const { id } = made.made.transactionCategory;
    // Takes 100 from the rest, which goes from 230,000 to 229,900. The final check expects 230,000
    // again, so the 100 must come back instead of turning into savings.
    await send('addBudgetItemForBudgetPlan', {
      budgetPlanId: (await plan()).id,
      transactionCategoryId: id,
      amount: 100,
    });
    await send(mutation, { transactionCategoryNodeId: id, ...input });
    assert.deepEqual(await figures(), [[], 230_000, 70_000]);
  });
}

const ACTUALS = `amountSpent(includeRecurring: true) earningsBudgetItem { actualAmount transactionHistory { amount } }
  billsAndUtilitiesBudgetItem { actualAmount } discretionarySpendBudgetItem { actualAmount targetAmount }
  everythingElseBudgetItem { amount_spent everythingElseCategories { amount } }
  budgetItems { amountSpent transactionCategory { id } }`;

const sum = (rows: Record<string, number>[], field: string) =>
  rows.reduce((total, row) => total + row[field]!, 0);

// The dates are the end of a month, a leap day and the first of a month, where date arithmetic
// goes wrong most easily.
for (const today of ['2027-01-31', '2028-02-29', '2027-08-01']) {
  test(`on ${today}, the sample budget has months with spending below, at and above the plan`, async () => {
    const { plan, viewer } = open('sam', today);
    const { firstBudgetPlan } = await viewer('firstBudgetPlan { month }');
    const percents = [];
    for (let away = 0; away < 6; away += 1) {
      // Works in UTC throughout, because `toISOString` prints the UTC date and a local time could
      // shift it by a day. Adding months to the first day of a month can't spill over into the
      // following one.
      const day = new Date(`${firstBudgetPlan.month}T00:00:00Z`);
      day.setUTCMonth(day.getUTCMonth() + away);
      const month = await plan(day.toISOString().slice(0, 10), ACTUALS);
      const { actualAmount: spending, targetAmount } = month.discretionarySpendBudgetItem;
      const rest = month.everythingElseBudgetItem;
      // The next three checks follow the total downwards: all spending is bills plus discretionary
      // spending, this is the budgeted categories plus the rest, and the rest is the sum of its
      // categories. Exact equality works because the amounts are whole cents.
      assert.equal(month.amountSpent, month.billsAndUtilitiesBudgetItem.actualAmount + spending);
      assert.equal(spending, sum(month.budgetItems, 'amountSpent') + rest.amount_spent);
      assert.equal(rest.amount_spent, sum(rest.everythingElseCategories, 'amount'));
      assert.ok(month.earningsBudgetItem.actualAmount > 0);
      // Single income transactions are negative, whereas the month's total above is turned into a
      // positive amount.
      assert.ok(month.earningsBudgetItem.transactionHistory[0].amount < 0);
      percents.push(Math.round((spending * 100) / targetAmount));
    }
    // Spending as a rounded percentage of the target, from the first budgeted month onwards. The
    // same six values must come out for every date, so the sample data has to move with `today`.
    assert.deepEqual(percents, [100, 90, 115, 105, 100, 94]);
    assert.ok((await plan()).savings_target > 0);
  });
}

test('a transaction that the user ignores in budgets no longer counts toward its category’s spending', async () => {
  const { plan, viewer, send } = open('sam');
  const groceries = async () => (await plan('2027-02-01', ACTUALS)).budgetItems[0].amountSpent;
  // Uses the same limits as `inBudgetMonth`: the first day is included, the first day of the next
  // month is not, and transactions ignored in budgets are left out. The page size of 200 must
  // cover the whole month, or the sums would differ.
  const { transactions } =
    await viewer(`transactions(categories: [groceries], gteDate: "2027-02-01",
    ltDate: "2027-03-01", excludeIgnoredFrom: [budget], first: 200) { edges { node { id amount } } }`);
  const rows = transactions.edges.map(({ node }: { node: object }) => node);
  assert.equal(await groceries(), sum(rows, 'amount'));
  await send('setTransactionIgnored', { transactionNodeId: rows[0].id, ignored: 'budget' });
  assert.equal(await groceries(), sum(rows.slice(1), 'amount'));
});

test('saving the first budget recategorizes past bill payments', async () => {
  const { send, viewer, moveTo, db } = open('sam');
  // Without earlier plans, no month counts as already budgeted, so the save may also move payments
  // of past months.
  db.exec('DELETE FROM budget_plans');
  const id = (key: string) =>
    `subscription_${db.prepare('SELECT id FROM subscriptions WHERE plan_key = ?').get(key)!['id'] as number}`;
  // Lists the category of each payment since 1 February, so the result shows both how many
  // payments there are and where they are filed.
  const filed = async (key: string) => {
    const { transactions } = await viewer(
      `transactions(subscriptionIds: ["${id(key)}"], gteDate: "2027-02-01") { edges { node { category { iconKey } } } }`,
    );
    return transactions.edges.map(
      ({ node }: { node: { category: { iconKey: string } } }) => node.category.iconKey,
    );
  };
  const typical = async (amount: number) =>
    (
      await viewer(`it: spendHistoryAndDefaultSavingsTargetForBudgetActivation(customIncomeCents: 0,
        everythingElseAmountCents: ${amount}) { defaultSavingsTarget calculatedSpendingBudgetCents
        spendHistory { lastMonthSpend twoMonthsAgoSpend threeMonthsAgoSpend } }`)
    ).it;

  const before = await typical(2_000_000);
  // Sorts the three months by amount, so index 1 is the median. One unusually expensive month
  // therefore doesn't raise the suggestion.
  const months = Object.values<number>(before.spendHistory).sort((a, b) => a - b);
  assert.equal(before.calculatedSpendingBudgetCents, months[1]);
  assert.equal(before.defaultSavingsTarget, 2_000_000 - months[1]!);
  // An amount of 100 is far below the usual spending, and the suggestion stops at 0 instead of
  // becoming negative.
  assert.equal((await typical(100)).defaultSavingsTarget, 0);

  await send(SAVE, {
    ...SET_UP,
    subscriptionIdsBillsAndUtilities: [id('mortgage_payment')],
    subscriptionIdsUncategorized: [id('verizon'), id('geico')],
  });
  // The suggestion must stay the same although the save has just moved bill payments between
  // categories.
  assert.deepEqual(await typical(2_000_000), before);
  moveTo('2027-04-20');
  assert.deepEqual(await filed('mortgage_payment'), Array(3).fill('bills_utilities'));
  // Verizon was filed under bills and falls back to `other`. Geico was never there, so unticking
  // it leaves it in `auto_transport`.
  assert.deepEqual(await filed('verizon'), Array(3).fill('other'));
  assert.deepEqual(await filed('geico'), Array(3).fill('auto_transport'));
});

test('saving a budget again does not change the bill totals of past months', async () => {
  const { send, viewer, plan, db, user } = open('sam');
  const bills = async (month: string) =>
    (await plan(month, 'billsAndUtilitiesBudgetItem { actualAmount }')).billsAndUtilitiesBudgetItem
      .actualAmount;
  const before = [await bills('2027-01-01'), await bills('2027-02-01')];
  const thisMonth = await bills('2027-03-01');
  const { subscriptions } = await viewer('subscriptions { edges { node { id custom_name } } }');
  const ids = subscriptions.edges.map(({ node }: { node: { id: string } }) => node.id);
  // Ticks every subscription twice. January and February already had budgets and must keep their
  // totals both times, while March, the month being saved, takes in the additional bills.
  for (let time = 0; time < 2; time += 1) {
    await send(SAVE, { ...SET_UP, subscriptionIdsBillsAndUtilities: ids });
    assert.deepEqual([await bills('2027-01-01'), await bills('2027-02-01')], before);
    assert.ok((await bills('2027-03-01')) > thisMonth);
  }

  // Picks a February purchase that counts in budgets. A hidden or ignored one wouldn't change the
  // total below.
  const { id, amount } = db
    .prepare(
      `SELECT id, amount FROM transactions WHERE user_id = 'user_sam' AND date LIKE '2027-02%'
         AND category_id = 'category_groceries' AND hidden = 0 AND ignored_from IS NULL`,
    )
    .get() as { id: string; amount: number };
  await user.ask(
    `mutation ($id: ID!) { setTransactionCategory(input: { transactionNodeId: $id,
      transactionCategoryNodeId: "category_bills_utilities" }) { __typename } }`,
    { id },
  );
  // The protection of past months applies to saving a budget, not to a category that the user
  // changes by hand.
  assert.equal(await bills('2027-02-01'), before[1]! + amount);
});

test('without a full month of spending, the suggested savings target is 0', async () => {
  const { viewer } = open('new');
  // With no spending to go by, the answer is 0 and not the 100,000 that subtracting a spending of
  // 0 would give.
  assert.deepEqual(
    await viewer(`it: spendHistoryAndDefaultSavingsTargetForBudgetActivation(customIncomeCents: 300000,
      everythingElseAmountCents: 100000) { defaultSavingsTarget calculatedSpendingBudgetCents }`),
    { it: { defaultSavingsTarget: 0, calculatedSpendingBudgetCents: 0 } },
  );
});

test('a budget for another month can be saved only on the day before or after that month', async () => {
  const { refusal, moveTo } = open();
  // The dates only move forward. The two accepted cases really save a budget, and the later cases
  // run with these budgets in place.
  const cases: [today: string, month: string, refused: string | null][] = [
    ['2027-03-30', '2027-04-01', 'VALIDATION_FAILED'],
    ['2027-03-31', '2027-04-01', null],
    ['2027-04-01', '2027-03-01', null],
    ['2027-04-02', '2027-03-01', 'VALIDATION_FAILED'],
  ];
  for (const [today, month, refused] of cases) {
    moveTo(today);
    assert.equal(await refusal(SAVE, { ...SET_UP, month }), refused, today);
  }
});

test('months before the user’s first transaction do not lower the average spending', async () => {
  const { send, plan, viewer, db } = open();
  // Uses the day as the id as well, so each added transaction needs a day of its own.
  const add = db.prepare(
    `INSERT INTO transactions (id, user_id, date, bank_date, amount, category_id, bank_name,
       clean_name, type)
     VALUES (:day, 'user_new', :day, :day, :amount, :category, 'SHOP', 'Shop', 'purchase')`,
  );
  add.run({ day: '2027-01-01', amount: 100, category: 'category_pets' });
  add.run({ day: '2027-02-01', amount: -9000, category: 'category_income' });
  add.run({ day: '2027-02-02', amount: 2000, category: 'category_bills_utilities' });
  add.run({ day: '2027-02-28', amount: 300, category: 'category_pets' });
  await send(SAVE, SET_UP);

  const { savingsHistory } = await plan('2027-03-01', 'savingsHistory { amount }');
  // December, January and February, oldest first: nothing, then 0 - 100, then 9000 - 2000 - 300 =
  // 6700.
  assert.deepEqual(savingsHistory.flatMap(Object.values), [0, -100, 6700]);
  // December lies before the first transaction and is left out, so pets average (100 + 300) / 2 =
  // 200 instead of 400 / 3. The suggested target is 1000 - 200 = 800, which also shows that the
  // bill of 2000 isn't part of the usual spending.
  assert.deepEqual(
    await viewer(`pets: transactionCategoryByIconKey(iconKey: pets) { average3MonthSpend }
      nothingLeft: isEligibleForSavingsInBudgets(everythingElseBudget: 0)
      centLeft: isEligibleForSavingsInBudgets(everythingElseBudget: 1)
      usual: spendHistoryAndDefaultSavingsTargetForBudgetActivation(customIncomeCents: 0,
        everythingElseAmountCents: 1000) { defaultSavingsTarget }`),
    {
      pets: { average3MonthSpend: 200 },
      nothingLeft: false,
      centLeft: true,
      usual: { defaultSavingsTarget: 800 },
    },
  );
});
