/*
 * Goes back from the current month to the oldest one and compares the overview on the screen with
 * the plan that the service returns for the same month. seeFigures() checks the amounts, and
 * explain() opens and closes the explanations behind the chips and badges. The number of presses
 * on Previous month and the argument of readPlan() must stay in step.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openBudget } from './support/budget.ts';
import { eventually } from './support/eventually.ts';
import { wholeDollars } from './support/money.ts';

/** The chip and the badges of each earlier month, last month first, with the titles they open. */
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

test('each month back to the first adds up, and explains its chips and badges', async (t) => {
  const { page, text, press, control, follow, readPlan } = await openBudget(t);
  // Waits until the explanation is gone, so that the next press cannot meet a dialog that is still
  // closing.
  const explain = async (name: string | RegExp, title: string) => {
    await press(name);
    const heading = page.getByRole('heading', { name: title, exact: true });
    await heading.waitFor();
    await press(/^(Got it, thanks!|Close)$/);
    await heading.waitFor({ state: 'detached' });
  };

  async function seeFigures(monthsAgo: number) {
    const plan = await readPlan(monthsAgo);
    const spending = plan.discretionarySpendBudgetItem.actualAmount;
    const bills = plan.billsAndUtilitiesBudgetItem.actualAmount;
    const earned = plan.earningsBudgetItem.actualAmount;
    // The sums are made in cents before formatting. With 500_000 earned, 200_000 in bills and
    // 150_000 in spending, the chart must say Earned $5,000, Spent $3,500, Saved $1,500.
    const chart = `Earned ${wholeDollars(earned)}, Spent ${wholeDollars(bills + spending)}, Saved ${wholeDollars(earned - bills - spending)}`;
    await page.getByRole('img', { name: chart }).waitFor();
    await text(`${wholeDollars(spending)} spent`).waitFor();
    await text(`${wholeDollars(bills)} paid`).waitFor();
    // What the listed categories leave of the spending is Everything Else: 150_000 less 60_000 and
    // 40_000 gives 50_000, shown as $500.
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
  await explain(/\/day for \d+d$| for today$/, 'Left to Spend');
  await press(/^(Super Saver|On Track|At Risk)$/);
  await text('30-day average').waitFor();
  await press('Got It, Thanks!');

  for (const [index, [chip, ...badges]] of MONTHS.entries()) {
    await press('Previous month');
    // Index 0 is one press back, so it stands for one month ago.
    await seeFigures(index + 1);
    await explain(chip, chip);
    for (const [name, title] of badges) await explain(name, title);
  }
  // The six entries of MONTHS lead to the first month, where there is nothing earlier to open.
  await eventually(async () => assert.equal(await control('Previous month').isDisabled(), true));
  await press('About this overview');
  await page.getByRole('heading', { name: /^\w+ \d{4} Overview$/ }).waitFor();
});
