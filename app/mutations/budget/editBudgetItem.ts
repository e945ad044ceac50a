/*
 * Sends the EditBudgetItem mutation after its amount has passed the whole-cents check, with this
 * function's name as log prefix.
 */
import { createMutation } from '~/graphql/createMutation';
import { EditBudgetItemDocument } from './EditBudgetItem.generated';
import { withWholeCents } from './withWholeCents';

export const editBudgetItem = createMutation(() => ({
  query: EditBudgetItemDocument,
  wrap: (run) => withWholeCents(run, 'editBudgetItem', ['amount']),
}));
