import { createMutation } from '~/graphql/createMutation';
import { DeleteCustomTransactionCategoryDocument } from './DeleteCustomTransactionCategory.generated';

export const deleteCustomTransactionCategory = createMutation(
  () => DeleteCustomTransactionCategoryDocument,
);
