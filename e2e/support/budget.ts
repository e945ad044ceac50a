import assert from 'node:assert/strict';
import { DateTime } from 'luxon';
import type { Owner } from './app.ts';
import { middleOf } from './finger.ts';
import { wholeDollars } from './money.ts';
import { openPhone, type PhoneOptions } from './phone.ts';

const PLAN = `custom_income custom_bills savings_target amountBudgeted
  amountSpent(includeRecurring: true) earningsBudgetItem { actualAmount }
  billsAndUtilitiesBudgetItem { actualAmount } discretionarySpendBudgetItem { actualAmount }
  everythingElseBudgetItem { amount amount_spent }
  budgetItems { amount amountSpent transactionCategory { label } }`;

/** The headings of the setup steps in which the user selects bills. */
export const BILL_STEPS = [
  /^Uncheck any bills/,
  'Next up: Utilities',
  /^Do you consider/,
  /[Oo]ther recurring expenses\.$/,
];

/**
 * Opens a signed-in phone with its own sample data. Returns functions with which the budget tests
 * control the app.
 */
export async function openBudget(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { page, inFront, control, press, text } = phone;

  const readPlan = async (monthsAgo = 0) => {
    const month = DateTime.local().minus({ months: monthsAgo }).toISODate();
    return (await phone.ask(`budgetPlan(month: "${month}") { ${PLAN} }`)).budgetPlan;
  };

  const line = (name: string, cents: number) =>
    control(new RegExp(`^${name} budgeted amount is ${wholeDollars(cents).replace('$', '\\$')} `));

  return {
    ...phone,
    readPlan,
    line,
    checkbox: (name: RegExp) => page.getByRole('checkbox', { name }).locator(inFront),
    choice: (name: string) =>
      page.getByRole('radio', { name: `Select ${name} option` }).locator(inFront),
    /**
     * Leaves a step of the setup. Waits for the step's heading first, because the buttons of all
     * steps have the same name.
     */
    async goOnFrom(heading: string | RegExp) {
      await text(heading).waitFor();
      await press(/^Continue/);
    },
    async typeOnKeys(digits: string) {
      for (let count = 0; count < 7; count += 1) await press('Backspace');
      for (const digit of digits) await press(digit);
    },
    async dragByMouse(testID: string, dx: number, dy: number) {
      const { x, y } = await middleOf(page.getByTestId(testID).locator(inFront));
      await page.mouse.move(x, y);
      await page.mouse.down();
      await page.mouse.move(x + dx, y + dy, { steps: 8 });
      await page.mouse.up();
    },
    /** Checks that the stored plan adds up to the cent, and that the screen in front shows it. */
    async seeBalancedPlan() {
      const plan = await readPlan();
      const items = plan.budgetItems.map(({ amount }: { amount: number }) => amount);
      const spending = items.reduce(
        (sum: number, amount: number) => sum + amount,
        plan.everythingElseBudgetItem.amount,
      );
      assert.equal(plan.custom_income, plan.custom_bills + spending + plan.savings_target);
      await line('Earnings', plan.custom_income).waitFor();
      await line('Bills and utilities', plan.custom_bills).waitFor();
      await line('Spending', spending).waitFor();
      await line('Savings Target', plan.savings_target).waitFor();
      return { ...plan, spending };
    },
  };
}
