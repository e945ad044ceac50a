/*
 * Checks that mutations which send amounts round them to whole cents first. Each row names a
 * mutation and its amount fields, which all get the same fractional value.
 */
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { scriptApi } from '~/testing/scriptApi';
import { addBudgetItemForBudgetPlan } from './budget/addBudgetItemForBudgetPlan';
import { deleteBudgetItem } from './budget/deleteBudgetItem';
import { editBudgetItem } from './budget/editBudgetItem';
import { editBudgetPlan } from './budget/editBudgetPlan';
import { saveBudgetPlanAndUpdateSubscriptionCategories } from './budget/saveBudgetPlanAndUpdateSubscriptionCategories';
import { setSpendLimit } from './spending/setSpendLimit';

const PLAN = ['custom_bills', 'custom_income', 'savings_target'];

// The app must round averages and shares of an amount, because the service accepts only whole
// cents.
test.each([
  ['a budget', editBudgetItem, ['amount']],
  ['a new budget', addBudgetItemForBudgetPlan, ['amount']],
  ['the savings target after deleting a budget', deleteBudgetItem, ['savingsTarget']],
  ['a budget plan', editBudgetPlan, PLAN],
  ['a new budget plan', saveBudgetPlanAndUpdateSubscriptionCategories, PLAN],
  ['a spending limit', setSpendLimit, ['amountCents']],
])('%s is sent in whole cents', async (_, change, fields) => {
  // No responses are scripted, so every change rejects. The request is still recorded, and that is
  // all this test needs.
  const service = scriptApi({});
  createClientForSessionCacheKey('cents', false);
  // For `['amount']` this builds `{ amount: 1234.2 }`, and the request must then contain `{
  // amount: 1234 }`.
  const input = Object.fromEntries(fields.map((field) => [field, 1234.2]));
  await expect(change(input as never)).rejects.toThrow('The test has no response');
  // The comparison covers the whole input, so added or missing fields fail too.
  expect(service.requests[0]?.variables['input']).toEqual(
    Object.fromEntries(fields.map((field) => [field, 1234])),
  );
});
