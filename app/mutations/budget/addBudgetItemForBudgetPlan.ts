/*
 * Sends the AddBudgetItemForBudgetPlan mutation after its amount has passed the whole-cents check.
 * Callers pass the bare input, and withWholeCents puts it under the input key.
 */
import { createMutation } from '~/graphql/createMutation';
import { AddBudgetItemForBudgetPlanDocument } from './AddBudgetItemForBudgetPlan.generated';
import { withWholeCents } from './withWholeCents';

export const addBudgetItemForBudgetPlan = createMutation(() => ({
  query: AddBudgetItemForBudgetPlanDocument,
  wrap: (run) => withWholeCents(run, 'addBudgetItemForBudgetPlan', ['amount']),
}));
