/*
 * Sends the DeleteBudgetItem mutation after the whole-cents check.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteBudgetItemDocument } from './DeleteBudgetItem.generated';
import { withWholeCents } from './withWholeCents';

export const deleteBudgetItem = createMutation(() => ({
  query: DeleteBudgetItemDocument,
  // This input spells the field savingsTarget, unlike savings_target in the budget plan mutations.
  wrap: (run) => withWholeCents(run, 'deleteBudgetItem', ['savingsTarget']),
}));
