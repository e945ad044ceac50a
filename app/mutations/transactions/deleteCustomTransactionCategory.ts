/*
 * Defines the mutation that deletes a custom transaction category and passes its run through
 * `onlyOnce` under the key `deleteCustomCategory`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteCustomTransactionCategoryDocument } from './DeleteCustomTransactionCategory.generated';

export const deleteCustomTransactionCategory = createMutation(() => ({
  query: DeleteCustomTransactionCategoryDocument,
  wrap: (run) => onlyOnce('deleteCustomCategory')(run),
}));
