/*
 * Sends the EditBudgetPlan mutation after its three money fields, bills, income and savings
 * target, have passed the whole-cents check.
 */
import { createMutation } from '~/graphql/createMutation';
import { EditBudgetPlanDocument } from './EditBudgetPlan.generated';
import { withWholeCents } from './withWholeCents';

export const editBudgetPlan = createMutation(() => ({
  query: EditBudgetPlanDocument,
  wrap: (run) =>
    withWholeCents(run, 'editBudgetPlan', ['custom_bills', 'custom_income', 'savings_target']),
}));
