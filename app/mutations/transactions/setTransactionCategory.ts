/*
 * Sets the category of one transaction through `countEdit`, so a result without an error can raise
 * the edit count.
 */
import { createMutation } from '~/graphql/createMutation';
import { countEdit } from './countEdit';
import { SetTransactionCategoryDocument } from './SetTransactionCategory.generated';

export const setTransactionCategory = createMutation(() => ({
  query: SetTransactionCategoryDocument,
  wrap: countEdit,
}));
