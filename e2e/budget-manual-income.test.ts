/*
 * Lets a user without detected income pick deposits by hand, with a failure at each of the two
 * saves, and checks that the choice reaches the service and the budget set-up. The set-up is
 * opened twice: before the confirmation it finds no income, afterwards it lists the chosen payer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openBudget } from './support/budget.ts';

test('pay that was not detected is confirmed as income, and the set-up then lists it', async (t) => {
  const { text, press, checkbox, follow, fail, ask } = await openBudget(t, {
    email: 'payday@example.com',
    link: '/',
    variants: { 'spend-monitor-activation': 'off' },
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
  // all() does not wait for rows, so the heading must have appeared first. The number found also
  // goes into the button's label below.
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
  // A failed save must leave the offer in place.
  assert.equal((await ask('shouldShowManualIncome')).shouldShowManualIncome, true);
  await press('Confirm Income');
  await text('Confirm your income').waitFor({ state: 'detached' });
  assert.equal((await ask('shouldShowManualIncome')).shouldShowManualIncome, false);

  await follow('/link/budget');
  await press('Start My Budget');
  await checkbox(/^Brightwater Design/)
    .first()
    .waitFor();
});
