/*
 * Takes one user's budget through reading the months, opening and changing transactions, editing
 * the plan and finally starting over, all on a single phone. The phone is opened once while the
 * module loads, and the helpers below work on its page without taking it as an argument. The tests
 * run one after another and later ones find the changes of earlier ones, so their order matters,
 * and many expected amounts are read from the service at run time. The reset comes last because it
 * discards the plan that the tests before it work on.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DateTime } from 'luxon';
import { BILL_STEPS, openBudget } from './support/budget.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { waitForHome } from './support/home.ts';
import { amountOf, amountsIn, dollars, wholeDollars } from './support/money.ts';
import { deviceOf } from './support/signIn.ts';

/**
 * All tests of this file share this phone. They read, edit and restart the budget of the same user.
 */
const budget = await openBudget({ after });
const {
  app,
  page,
  inFront,
  text,
  press,
  control,
  line,
  type,
  checkbox,
  choice,
  follow,
  fail,
  ask,
  readPlan,
  seeBalancedPlan,
  goOnFrom,
} = budget;

/**
 * The chip and the badges in the overview of each earlier month, latest first. Pressing a badge
 * opens an explanation with the heading `title`.
 */
const MONTHS: [chip: string, ...badges: [name: string, title: string][]][] = [
  ['Under Budget'],
  ['Right on Budget', ['Bills & Utilities above plan', 'Over Bills & Utilities Budget']],
  [
    'Slightly Over Plan',
    ['Bills & Utilities below plan', 'Under Bills & Utilities Budget'],
    ['Earnings above plan', 'Extra Earnings!'],
  ],
  ['Over Budget', ['Earnings below plan', 'Earnings were less than expected']],
  ['Under Budget'],
  ['Right on Budget', ['Bills & Utilities above plan', 'Over Bills & Utilities Budget']],
];

test('in the budget overview of each month, the amounts add up to the totals', async () => {
  const explain = async (name: string | RegExp, title: string) => {
    await press(name);
    const heading = page.getByRole('heading', { name: title, exact: true });
    await heading.waitFor();
    await press(/^(Got it, thanks!|Close)$/);
    await heading.waitFor({ state: 'detached' });
  };

  // The page must already show the month that is monthsAgo back, as this only reads the plan and
  // does not navigate.
  async function seeFigures(monthsAgo: number) {
    const plan = await readPlan(monthsAgo);
    const spending = plan.discretionarySpendBudgetItem.actualAmount;
    const bills = plan.billsAndUtilitiesBudgetItem.actualAmount;
    const earned = plan.earningsBudgetItem.actualAmount;
    const chart = `Earned ${wholeDollars(earned)}, Spent ${wholeDollars(bills + spending)}, Saved ${wholeDollars(earned - bills - spending)}`;
    await page.getByRole('img', { name: chart }).waitFor();
    await text(`${wholeDollars(spending)} spent`).waitFor();
    await text(`${wholeDollars(bills)} paid`).waitFor();
    // Starts at the total and loses each category's share; the remainder must be what the page
    // calls Everything Else. From 160_000, shares of 70_000 and 50_000 leave 40_000, so $400.
    let rest = spending;
    for (const { amountSpent, transactionCategory } of plan.budgetItems) {
      rest -= amountSpent;
      await page
        .getByLabel(`${transactionCategory.label}, ${wholeDollars(amountSpent)} spent`)
        .waitFor();
    }
    await page.getByLabel(`Everything Else, ${wholeDollars(rest)} spent`).waitFor();
  }

  await follow('/link/budgets');
  await seeFigures(0);
  await eventually(async () => assert.equal(await control('Next month').isDisabled(), true));
  // The button's text has two forms: it ends like "/day for 12d", or in " for today".
  await explain(/\/day for \d+d$| for today$/, 'Left to Spend');
  await press(/^(Super Saver|On Track|At Risk)$/);
  await text('30-day average').waitFor();
  await press('Got It, Thanks!');

  for (const [index, [chip, ...badges]] of MONTHS.entries()) {
    await press('Previous month');
    await seeFigures(index + 1);
    await explain(chip, chip);
    for (const [name, title] of badges) await explain(name, title);
  }
  await eventually(async () => assert.equal(await control('Previous month').isDisabled(), true));
  await press('About this overview');
  await page.getByRole('heading', { name: /^\w+ \d{4} Overview$/ }).waitFor();
  // Closes the explanation and leaves the overview, because the next test goes on with the same
  // phone.
  await press(/^(Got it, thanks!|Close)$/);
  await press('Back button');
});

/**
 * The tests read last month's budget, because the current month has no transactions on some days.
 */
const LAST_MONTH = DateTime.local().minus({ months: 1 }).setLocale('en-US');

const groceriesOf = async (): Promise<number> =>
  (await readPlan(1)).budgetItems.find(
    (item: { transactionCategory: { label: string } }) =>
      item.transactionCategory.label === 'Groceries',
  ).amountSpent;

const seeTotal = (cents: number) =>
  page
    .getByTestId('transactions_total')
    .locator(inFront)
    .filter({ hasText: dollars(Math.abs(cents)) })
    .waitFor();

test('pressing a month in the budget editor opens the transactions of that month', async () => {
  // A locator is resolved at each use, so this one finds the month in the Earnings editor and
  // later in the Groceries editor.
  const month = page.getByText(LAST_MONTH.toFormat('LLL'), { exact: true }).locator(inFront);

  await follow('/link/budget');
  await press(/^Earnings budgeted/);
  await month.click();
  await seeTotal((await readPlan(1)).earningsBudgetItem.actualAmount);
  await press('Back button');

  await press(/^Spending budgeted/);
  await press(/^Groceries budgeted/);
  await month.click();
  await seeTotal(await groceriesOf());
  await press('Back button');
  await seeBalancedPlan();
});

test('a budget category’s amount changes if a transaction is ignored or gets another category', async () => {
  const rows = page.getByTestId('transaction_row').locator(inFront);
  const first = await readPlan(1);
  // These two totals are adjusted by hand after each change and predict what the screens show; the
  // service confirms the groceries at the end.
  let groceries = await groceriesOf();
  let spending: number = first.discretionarySpendBudgetItem.actualAmount;

  async function openGroceries() {
    await text(`${wholeDollars(spending)} spent`).waitFor();
    await press(new RegExp(`^Groceries, \\${wholeDollars(groceries)} spent`));
    await seeTotal(groceries);
  }

  await follow('/link/budgets');
  await press('Previous month');
  await openGroceries();

  const moved = await amountOf(rows.first());
  await page.getByTestId('transaction_category').locator(inFront).first().click();
  await press('Education');
  groceries -= moved;
  await seeTotal(groceries);
  await press('Back button');
  // The plan read at the start still has the old split, so the moved amount is added by hand.
  // Total spending is unchanged: with 3_000 moved, groceries lose 3_000 and Everything Else gains
  // them.
  const rest = first.everythingElseBudgetItem.amount_spent + moved;
  await page.getByLabel(`Everything Else, ${wholeDollars(rest)} spent`).waitFor();
  await openGroceries();

  const ignored = await amountOf(rows.first());
  await rows.first().click();
  await press(/^Ignore/);
  await press('Ignore from Budgets');
  groceries -= ignored;
  spending -= ignored;
  await text('Ignore Transaction').waitFor({ state: 'detached' });
  await press(/^Close/);
  // The ignored transaction stays in the category's list and total. Only budgets leave it out.
  await seeTotal(groceries + ignored);
  await press('Back button');
  await text(`${wholeDollars(spending)} spent`).waitFor();
  await page.getByLabel(`Groceries, ${wholeDollars(groceries)} spent`).waitFor();
  assert.equal(await groceriesOf(), groceries);
});

test('every amount of a budget can be edited, and the plan stays balanced on all screens', async () => {
  const field = page.getByRole('textbox', { name: 'Budget amount' });

  /**
   * Saves the edit, and checks that the service stores the amounts that the editor's summary has
   * shown.
   */
  async function save(amount?: string) {
    if (amount) await type('Budget amount', amount);
    const promised = amountsIn(
      await page.getByTestId('editor-summary').locator(inFront).innerText(),
    );
    await press('Save');
    await field.waitFor({ state: 'detached' });
    const plan = await seeBalancedPlan();
    // Both sides become whole dollars before they are compared. A figure only has to equal one of
    // the four, whichever it is, so 1_200_000 in the summary passes if one of them reads $12,000.
    const kept = [plan.custom_income, plan.custom_bills, plan.spending, plan.savings_target].map(
      wholeDollars,
    );
    for (const figure of promised)
      assert.ok(kept.includes(wholeDollars(figure)), `${figure} of ${kept.join()}`);
    return plan;
  }

  await follow('/link/budgets');
  await press('Budget options');
  await press('Manage Budget');
  const first = await seeBalancedPlan();
  const rest = first.everythingElseBudgetItem.amount;
  await press(/^Spending budgeted/);

  await press('Add a Budget');
  await type('Search categories', 'PET');
  await text('Create "PET" category').waitFor();
  await press(/^Pets/);
  // First types an amount that is too high, and then replaces it. Only the saved amount may reduce
  // the budget for everything else.
  await type('Budget amount', '$99,999,999');
  // The field holds at most $9,999,999, so the eighth digit must have no effect.
  await eventually(async () => assert.equal(await field.inputValue(), '$9,999,999'));
  await save('$120');
  await line('Everything Else', rest - 12_000).waitFor();

  await press(/^Pets budgeted/);
  await press('Increase budget amount');
  assert.equal((await save()).savings_target, first.savings_target);
  await line('Pets', 12_100).waitFor();

  await press(/^Pets budgeted/);
  await type('Budget amount', '$9,000');
  await press('Delete');
  await press('Yes, Delete Budget');
  await control(/^Pets budgeted/).waitFor({ state: 'detached' });
  await line('Everything Else', rest).waitFor();
  assert.equal((await seeBalancedPlan()).savings_target, first.savings_target);

  await press(/^Earnings budgeted/);
  // With drop set, the edit still reaches the plan, and the app nevertheless reports a failure.
  // The plan read afterwards must then have the new $12,000 and not the old income.
  await fail('EditBudgetPlan', { drop: true });
  assert.equal((await saveInVain('$12,000')).custom_income, 1_200_000);
  await press(/^Earnings budgeted/);
  assert.equal((await save('$13,000')).custom_income, 1_300_000);
  await press(/^Bills and utilities budgeted/);
  assert.equal((await save('$1,111')).custom_bills, 111_100);
  await press(/^Everything Else budgeted/);
  await field.waitFor();
  await budget.dragByMouse('budget-line-handle', 0, 30);
  assert.ok((await save()).everythingElseBudgetItem.amount < rest);

  await press(/^Savings Target budgeted/);
  await field.waitFor();
  // Far enough up to give savings all that is left, so Everything Else must stop at 0 and not go
  // below.
  await budget.dragByMouse('budget-line-handle', 0, -400);
  assert.equal((await save()).everythingElseBudgetItem.amount, 0);
  await press(/^Savings Target budgeted/);
  const last = await save('$2,000');
  assert.equal(last.savings_target, 200_000);

  for (const [name, operation] of [
    ['Groceries', 'EditBudgetItem'],
    ['Everything Else', 'EditBudgetPlan'],
  ] as const) {
    const row = control(new RegExp(`^${name} budgeted`));
    const before = (await row.getAttribute('aria-label'))!;
    await row.click();
    await fail(operation);
    assert.deepEqual(await saveInVain('$7'), last);
    await control(before).waitFor();
  }

  // A function declaration is hoisted, which lets the steps above call it. The editor closes even
  // though the app reports a failure, and the plan is read only after that.
  async function saveInVain(amount: string) {
    await type('Budget amount', amount);
    await press('Save');
    await page
      .getByText(/budget wasn't updated/)
      .first()
      .waitFor();
    await field.waitFor({ state: 'detached' });
    return seeBalancedPlan();
  }

  await press('Close Modal');
  await text(`${wholeDollars(last.spending)} budgeted`).waitFor();
  await text('Of $2,000 Target').waitFor();
});

test('starting over creates a new budget plan, despite a failed reset and a failed save', async () => {
  await follow('/link/budget');
  await press('Manage budget options');
  await fail('ResetBudgetPlanDefault');
  await press('Start Over');
  await press('Yes, reset budget');
  await page.getByText('Budget reset was unsuccessful').first().waitFor();
  // The failed reset stops halfway: the category budgets are gone, but the income is still set. A
  // second attempt must be able to finish from there.
  const halfReset = await budget.readPlan();
  assert.deepEqual([halfReset.budgetItems, halfReset.custom_income > 0], [[], true]);
  await press('Start Over');
  await press('Yes, reset budget');
  await press('Start My Budget');

  const lastMonthTotal = () => amountOf(text(/ total$/));
  const before = await lastMonthTotal();
  await checkbox(/^Lakeside Health/)
    .first()
    .click();
  // Several boxes can share this name, so the wait looks for one that is unchecked.
  await checkbox(/^Lakeside Health/)
    .and(page.locator('[aria-checked=false]'))
    .waitFor();
  // The deposit is worth 348_216 cents, and a difference of up to a dollar is accepted. A fall
  // from 900_000 to 551_800 is 16 cents short and passes.
  assert.ok(Math.abs(before - (await lastMonthTotal()) - 348_216) <= 100);

  // Searches for something else after selecting a deposit. The deposit must still be saved,
  // although the list no longer shows it.
  await press('Add Missing Income');
  await budget.type(/Search your/, 'Expenses');
  // The old rows must vanish before the click, or it could hit a deposit from the unfiltered list.
  await checkbox(/^From /)
    .first()
    .waitFor({ state: 'detached' });
  await checkbox(/^Lakeside Health Expenses/)
    .first()
    .click();
  await budget.type(/Search your/, 'no such payer');
  await text(/^No other deposits/).waitFor();
  await press('Save');
  await checkbox(/^Lakeside Health Expenses/)
    .and(page.locator('[aria-checked=true]'))
    .waitFor();
  await goOnFrom(/^First, let’s confirm/);

  await choice('Custom').click();
  const custom = control(/^Custom Amount/);
  const opening = await amountOf(custom);
  const sheetTop = (await custom.boundingBox())!.y;
  const handle = page.getByTestId('budget-line-handle');
  // Checked while the finger is still down: dragging the handle must change the amount without
  // pulling the sheet along.
  await moveFinger(page, await middleOf(handle), [0, 60], {
    beforeLifting: async () => assert.equal((await custom.boundingBox())!.y, sheetTop),
  });
  const lowered = await amountOf(custom);
  // Dragging must end on a multiple of 500 cents, so 1_149_500 is a possible result and 1_149_700
  // is not.
  assert.ok(lowered < opening && lowered % 500 === 0, `${opening} became ${lowered}`);
  await budget.dragByMouse('budget-line-handle', 0, -30);
  assert.ok((await amountOf(custom)) > lowered);
  await custom.click();
  await budget.typeOnKeys('99999999');
  await control('Custom Amount $9,999,999').waitFor();
  await budget.typeOnKeys('11990');
  await press('Set Amount');
  // Moving by nothing makes this a long press. Held from $11,990, the button must keep adding
  // until the amount begins with $12,0, without being pressed again.
  await moveFinger(page, await middleOf(control('Increase amount')), [0, 0], {
    beforeLifting: () => control(/^Custom Amount \$12,0/).waitFor(),
  });
  await custom.click();
  // How far the long press went is not fixed, so the amount is set anew. One press of Decrease
  // then takes $12,001 to the $12,000 expected below.
  await budget.typeOnKeys('12001');
  await press('Set Amount');
  await press('Decrease amount');
  await press('Save');
  await goOnFrom(/^How much do you expect/);

  await text('$12,000').waitFor();
  await goOnFrom('Great! Next is Bills & Utilities.');
  await goOnFrom('What are Bills & Utilities?');
  // Deselects this bill, which is why its category is checked at the end.
  await checkbox(/^Verizon/).click();
  for (const heading of BILL_STEPS) await goOnFrom(heading);
  // Has to be read on this screen; the stored bills are compared with it after the save.
  const average = await amountOf(text('Monthly Average').locator('../..'));
  await goOnFrom('Here are all of your recurring expenses.');
  await choice('Average').click();
  await goOnFrom(/^How much do you want/);
  await goOnFrom(/^You have \$/);

  const target = () => amountOf(control(/^Savings target:/));
  const suggested = await target();
  // Moving the thumb to the left raises the savings target, first by mouse and then by finger.
  // middleOf() is called after the mouse drag because the thumb has moved by then.
  await budget.dragByMouse('split-thumb', -40, 0);
  const byMouse = await target();
  await moveFinger(page, await middleOf(page.getByTestId('split-thumb')), [-40, 0]);
  const chosen = await target();
  assert.ok(suggested < byMouse && byMouse < chosen, `${suggested}, ${byMouse}, ${chosen}`);

  const operation = 'SaveBudgetPlanAndUpdateSubscriptionCategories';
  await fail(operation);
  await press('Continue');
  await page.getByText('Error saving budget plan', { exact: true }).first().waitFor();
  // The failed save must keep the chosen target on the screen and store no plan, which the missing
  // income shows.
  assert.equal(await target(), chosen);
  assert.equal((await budget.readPlan()).custom_income, null);
  // This time the request is slow instead of failing. The delay leaves it open when the second
  // click of the double click arrives, and still only one plan may be created.
  await fail(operation, { delayMs: 300 });
  await control('Continue').dblclick();
  await text('Your budget is all set!').waitFor();
  await text('Savings Target').waitFor();
  const created = `/test/events?name=Budget%20Plan%20Created&device=${await deviceOf(page)}`;
  await eventually(async () =>
    assert.equal((await app.service<unknown[]>('GET', created)).length, 1),
  );

  const plan = await budget.readPlan();
  // The income was entered as an exact amount. Bills and savings were read from the screen, so
  // they are compared in whole dollars.
  assert.deepEqual(
    [plan.custom_income, wholeDollars(plan.custom_bills), wholeDollars(plan.savings_target)],
    [1_200_000, wholeDollars(average), wholeDollars(chosen)],
  );
  const shown = await page.getByTestId('saved-plan').locator(inFront).innerText();
  // The order matters too: income, bills, budgeted spending, savings.
  assert.deepEqual(
    amountsIn(shown).map(wholeDollars),
    [plan.custom_income, plan.custom_bills, plan.amountBudgeted, plan.savings_target].map(
      wholeDollars,
    ),
  );
  const filed = async (query: string) =>
    (
      await ask(
        `transactions(query: "${query}", first: 30) { edges { node { category { iconKey } } } }`,
      )
    ).transactions.edges.map(
      ({ node }: { node: { category: { iconKey: string } } }) => node.category.iconKey,
    );
  // Checks the category of the bill itself, because its payments keep their category in months that
  // already had a budget.
  const billFiled = async (name: string) =>
    (
      await ask(
        `found: subscriptions(query: "${name}") { edges { node { transactionCategory { iconKey } } } }`,
      )
    ).found.edges[0].node.transactionCategory.iconKey;
  assert.equal(await billFiled('Verizon'), 'other');
  assert.equal(await billFiled('Harborview Mortgage'), 'bills_utilities');
  // The user has deselected a bill and a paycheck above. The bill moves to the category `other`,
  // but the paycheck must not.
  assert.ok(!(await filed('DES:PAYROLL')).includes('other'));
  assert.ok((await filed('EXP REIMB')).includes('income'));

  // Starts on the budget overview and ends in the plan, so the link has to be followed again
  // before the second call.
  const seeMonth = async () => {
    await text(`${wholeDollars(plan.amountBudgeted)} budgeted`).waitFor();
    await text(`Of ${wholeDollars(plan.savings_target)} Target`).waitFor();
    await press('Budget options');
    await press('Manage Budget');
    await budget.seeBalancedPlan();
  };
  await press('Done');
  await seeMonth();
  // Reloading throws away what the page holds in memory, so the second look depends on what was
  // stored. The home screen must be ready before the link is followed.
  await page.reload();
  await waitForHome(page);
  await follow('/link/budgets');
  await seeMonth();
});
