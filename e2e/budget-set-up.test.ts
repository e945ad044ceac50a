/*
 * Goes through the budget set-up from three starting points: earnings typed by hand, income from a
 * bank linked during the test, and deposits that the user picks because no income was detected.
 * Each test makes its own openBudget() call and walks the screens in order, since goOnFrom() is
 * given the heading of the step to leave. The results are checked on the screen, and in the first
 * and third tests also against the service.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BILL_STEPS, openBudget } from './support/budget.ts';
import { setDay } from './support/calendar.ts';
import { inDays } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { amountOf, wholeDollars } from './support/money.ts';
import { linkBank } from './support/onboarding.ts';

test('a user can set up a budget by entering the monthly earnings manually', async (t) => {
  const budget = await openBudget(t, { email: 'new@example.com' });
  const { page, text, press, control, choice, follow, goOnFrom } = budget;

  // Five days ahead can fall in the next month, so turnTo() below also gets the name of the button
  // that turns the calendar.
  const due = inDays(5);

  await follow('/link/budgets');
  await press('Start My Budget');
  await press('Set Earnings Manually');
  // Typing and then clearing leaves the field empty after an edit, and Tab moves the focus away,
  // which must bring up the message and block Continue.
  await budget.type('Total Monthly Earnings', '1');
  await budget.type('Total Monthly Earnings', '');
  await page.keyboard.press('Tab');
  await text('Please enter your monthly earnings.').waitFor();
  await eventually(async () => assert.equal(await control('Continue').isDisabled(), true));
  await budget.type('Total Monthly Earnings', '3000');
  await press('Continue');
  await goOnFrom('Great! Next is Bills & Utilities.');
  await goOnFrom('What are Bills & Utilities?');
  for (const heading of BILL_STEPS) await goOnFrom(heading);

  await press('Close Modal');
  await press('Go Back');
  // The recurring expenses must include subscriptions, such as Netflix, and not only bills.
  const expenses = [
    ['Rent', /^Add “Rent”/, '3100'],
    ['Netflix', /^Netflix/, '100'],
  ] as const;
  for (const [name, result, amount] of expenses) {
    await press('Add A Missing Recurring Expense');
    await budget.type(/Search/, name);
    await press(result);
    await press(/^(Skip|Continue)/);
    await budget.type('Amount', amount);
    await press(/Next bill due/);
    await budget.turnTo(due, 'Next month');
    await press(due.toFormat('EEEE, MMMM d, yyyy'));
    await press('Save');
  }
  await press('Continue with 2 Expenses');
  await choice('Average').click();
  await goOnFrom(/^How much do you want/);

  await text('All set!').waitFor();
  // $3,000 of earnings less $3,100 for rent and $100 for Netflix leaves -$200.
  await text('-$200').waitFor();
  const { custom_income, custom_bills, savings_target, amountBudgeted } = await budget.readPlan();
  // In cents, 310_000 and 10_000 make bills of 320_000. With nothing left over, the plan has no
  // savings target and no budgeted spending.
  assert.deepEqual(
    [custom_income, custom_bills, savings_target, amountBudgeted],
    [300_000, 320_000, null, 0],
  );

  await press('Set Up Category Budgets');
  await press(/^Groceries/);
  await budget.type('Budget amount', '$50');
  await press('Save');
  // The $50 for groceries comes on top of the shortfall: -$200 less $50 is -$250.
  await page.getByLabel(/^Projected Savings budgeted amount is -\$250/).waitFor();
  await press('Close Modal');
  await text('$50 budgeted').waitFor();
});

test('the budget’s expected earnings leave out the first, incomplete month of a newly linked bank', async (t) => {
  // The day is fixed so that April, March and February are the months before the current one. The
  // calendar must exist before openBudget(), which receives its setPhone.
  const calendar = setDay(t, '2025-05-14');
  const budget = await openBudget(t, {
    email: 'new@example.com',
    link: '/',
    prepare: calendar.setPhone,
  });
  const { page, text, press, follow, goOnFrom } = budget;
  await press('Link an account');
  await linkBank(page, 'Northline Credit Union');

  await follow('/link/budgets');
  await press('Start My Budget');
  const totalOf = (month: string) =>
    amountOf(
      text(month)
        .locator('../..')
        .getByText(/ total$/),
    );
  const [april, march, february] = [
    await totalOf('April'),
    await totalOf('March'),
    await totalOf('February'),
  ];
  // Checks the premise: only if February is lower than both other months can the last step tell
  // whether it was left out. With 500_000, 480_000 and 200_000 for April, March and February,
  // $4,800 is expected, and not $2,000.
  assert.ok(february < Math.min(april, march), `${february}, ${march}, ${april}`);
  await goOnFrom(/^First, let’s confirm/);
  await text(wholeDollars(Math.min(april, march))).waitFor();
});

test('if no income is detected, the budget setup lists the deposits that the user confirms as income', async (t) => {
  const { text, press, checkbox, follow, fail, ask } = await openBudget(t, {
    email: 'payday@example.com',
    link: '/',
    variants: { 'spend-monitor-activation': 'off', streaks: 'off' },
  });
  await follow('/link/budget');
  await press('Start My Budget');
  await text('No Income Detected').waitFor();
  await press('Close Modal');
  await press('Yes, Exit Setup');

  await press(/^Track Payday/);
  await checkbox(/^Checking/).click();
  await press('Continue');
  await text('Select your income transactions').waitFor();
  // The heading above must be visible first, because all() returns the rows present at that moment
  // without waiting.
  const deposits = await checkbox(/^Brightwater Design/).all();
  for (const deposit of deposits) await deposit.click();
  await fail('SubmitIncomeTransactions');
  await press(`Continue with ${deposits.length} Transactions`);
  await press('Try Again');
  await text('Bi-weekly').waitFor();
  await text('$3,717 per month').waitFor();

  await fail('SubmitManualIncomeRules');
  await press('Confirm Income');
  await text(/your income wasn’t saved/).waitFor();
  assert.equal((await ask('shouldShowManualIncome')).shouldShowManualIncome, true);
  await press('Confirm Income');
  await text('Confirm your income').waitFor({ state: 'detached' });
  // Only the repeated confirmation, which succeeds, may switch the flag off.
  assert.equal((await ask('shouldShowManualIncome')).shouldShowManualIncome, false);

  await follow('/link/budget');
  await press('Start My Budget');
  await checkbox(/^Brightwater Design/)
    .first()
    .waitFor();
});
