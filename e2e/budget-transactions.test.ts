/*
 * Checks that last month's budget figures and the transactions behind them agree, on the screen
 * and in the service. The first test files one grocery transaction elsewhere and ignores another,
 * and keeps its own running totals to predict each screen. The second enters the transactions from
 * the budget editor and returns to the plan. Last month is month 1 for readPlan().
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { openBudget } from './support/budget.ts';
import { amountOf, dollars, wholeDollars } from './support/money.ts';

type Budget = Awaited<ReturnType<typeof openBudget>>;

/** Last month always has transactions, whatever the day. */
const LAST_MONTH = DateTime.local().minus({ months: 1 }).setLocale('en-US');

/**
 * Reads the plan anew at each call. A plan without Groceries would make find() return undefined
 * and the property access throw.
 */
const groceriesOf = async ({ readPlan }: Budget): Promise<number> =>
  (await readPlan(1)).budgetItems.find(
    (item: { transactionCategory: { label: string } }) =>
      item.transactionCategory.label === 'Groceries',
  ).amountSpent;

/**
 * Compares without the sign, as the same check is used for earnings and for spending.
 */
const seeTotal = ({ page, inFront }: Budget, cents: number) =>
  page
    .getByTestId('transactions_total')
    .locator(inFront)
    .filter({ hasText: dollars(Math.abs(cents)) })
    .waitFor();

test('a row is its transactions, and follows when one is ignored or filed elsewhere', async (t) => {
  const budget = await openBudget(t);
  const { page, inFront, text, press, follow, readPlan } = budget;
  const rows = page.getByTestId('transaction_row').locator(inFront);
  const first = await readPlan(1);
  let groceries = await groceriesOf(budget);
  let spending: number = first.discretionarySpendBudgetItem.actualAmount;

  async function openGroceries() {
    await text(`${wholeDollars(spending)} spent`).waitFor();
    // The doubled backslash puts one before the amount, so that the dollar sign of, say, $120 is
    // matched literally instead of as the end of the text.
    await press(new RegExp(`^Groceries, \\${wholeDollars(groceries)} spent`));
    await seeTotal(budget, groceries);
  }

  await follow('/link/budgets');
  await press('Previous month');
  await openGroceries();

  // Read first, because the row leaves this list once it has another category.
  const moved = await amountOf(rows.first());
  await page.getByTestId('transaction_category').locator(inFront).first().click();
  await press('Education');
  groceries -= moved;
  await seeTotal(budget, groceries);
  await press('Back button');
  // The moved amount shows up under Everything Else, so the spending total stays: moving 2_500
  // takes it from groceries and adds it here.
  const rest = first.everythingElseBudgetItem.amount_spent + moved;
  await page.getByLabel(`Everything Else, ${wholeDollars(rest)} spent`).waitFor();
  await openGroceries();

  const ignored = await amountOf(rows.first());
  await rows.first().click();
  await press(/^Ignore/);
  await press('Ignore from Budgets');
  // Unlike the move, ignoring lowers the month's spending as well as the category.
  groceries -= ignored;
  spending -= ignored;
  await text('Ignore Transaction').waitFor({ state: 'detached' });
  await press(/^Close/);
  // It stays in the category's list and total; only budgets leave it out.
  await seeTotal(budget, groceries + ignored);
  await press('Back button');
  await text(`${wholeDollars(spending)} spent`).waitFor();
  await page.getByLabel(`Groceries, ${wholeDollars(groceries)} spent`).waitFor();
  assert.equal(await groceriesOf(budget), groceries);
});

test('an editor’s month leads to its transactions inside the plan, and back', async (t) => {
  const budget = await openBudget(t);
  const { page, press, follow, readPlan } = budget;
  const month = page.getByText(LAST_MONTH.toFormat('LLL'), { exact: true }).locator(budget.inFront);

  await follow('/link/budget');
  await press(/^Earnings budgeted/);
  await month.click();
  await seeTotal(budget, (await readPlan(1)).earningsBudgetItem.actualAmount);
  await press('Back button');

  await press(/^Spending budgeted/);
  await press(/^Groceries budgeted/);
  await month.click();
  await seeTotal(budget, await groceriesOf(budget));
  await press('Back button');
  await budget.seeBalancedPlan();
});
