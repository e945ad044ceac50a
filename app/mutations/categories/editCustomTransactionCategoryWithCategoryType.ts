/*
 * Makes the function that sends the EditCustomTransactionCategoryWithCategoryType mutation,
 * without the onlyOnce guard that creation has.
 */
import { createMutation } from '~/graphql/createMutation';
import { EditCustomTransactionCategoryWithCategoryTypeDocument } from './EditCustomTransactionCategoryWithCategoryType.generated';

export const editCustomTransactionCategoryWithCategoryType = createMutation(
  () => EditCustomTransactionCategoryWithCategoryTypeDocument,
);
