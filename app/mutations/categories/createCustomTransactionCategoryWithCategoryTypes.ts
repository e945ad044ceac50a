/*
 * Sends the CreateCustomTransactionCategoryWithCategoryTypes mutation through the onlyOnce guard.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { CreateCustomTransactionCategoryWithCategoryTypesDocument } from './CreateCustomTransactionCategoryWithCategoryTypes.generated';

export const createCustomTransactionCategoryWithCategoryTypes = createMutation(() => ({
  query: CreateCustomTransactionCategoryWithCategoryTypesDocument,
  // The guard's key is shorter than the function's name, so search for both when tracing it.
  wrap: (run) => onlyOnce('createCustomCategory')(run),
}));
