/*
 * Changes one user's budget plan step by step through the app and compares the editor, the plan
 * kept by the service and the screens along the way. save() takes the edits that must succeed and
 * saveInVain() those for which the app reports a failure, and both return the plan that is then in
 * force. The steps form a chain: each starts from the amounts that the previous one left, while
 * first, rest and last keep values for later comparisons.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openBudget } from './support/budget.ts';
import { eventually } from './support/eventually.ts';
import { amountsIn, wholeDollars } from './support/money.ts';

test('every line can be edited, and the plan stays balanced on all screens', async (t) => {
  const budget = await openBudget(t);
  const { page, inFront, text, press, control, line, type, follow, fail, seeBalancedPlan } = budget;
  const field = page.getByRole('textbox', { name: 'Budget amount' });

  /** What the editor's summary promised is what the service then keeps. */
  async function save(amount?: string) {
    if (amount) await type('Budget amount', amount);
    // Read before Save, because saving closes the editor. Each promised figure must equal one of
    // the four stored totals once both are in whole dollars.
    const promised = amountsIn(
      await page.getByTestId('editor-summary').locator(inFront).innerText(),
    );
    await press('Save');
    await field.waitFor({ state: 'detached' });
    const plan = await seeBalancedPlan();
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
  // Too much on the way must not leave everything else empty.
  await type('Budget amount', '$99,999,999');
  await eventually(async () => assert.equal(await field.inputValue(), '$9,999,999'));
  await save('$120');
  await line('Everything Else', rest - 12_000).waitFor();

  await press(/^Pets budgeted/);
  await press('Increase budget amount');
  // Without an argument, save() keeps what the button has set: $120 becomes $121, stored as 12_100
  // cents, and savings must not pay for it.
  assert.equal((await save()).savings_target, first.savings_target);
  await line('Pets', 12_100).waitFor();

  await press(/^Pets budgeted/);
  // This amount is never saved, so the deletion must give back the $121 and return Everything Else
  // to exactly its first amount.
  await type('Budget amount', '$9,000');
  await press('Delete');
  await press('Yes, Delete Budget');
  await control(/^Pets budgeted/).waitFor({ state: 'detached' });
  await line('Everything Else', rest).waitFor();
  assert.equal((await seeBalancedPlan()).savings_target, first.savings_target);

  await press(/^Earnings budgeted/);
  await fail('EditBudgetPlan', { drop: true });
  // With the drop option, the app reports a failure although the service has stored the edit, so
  // the new income is expected here.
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
    // Here the service must keep the old plan, so the whole plan is compared with the last saved
    // one, not only the edited amount.
    assert.deepEqual(await saveInVain('$7'), last);
    await control(before).waitFor();
  }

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
