/*
 * Defines the mutation that sets the category of several transactions, with `onlyOnce` around its
 * run instead of `countEdit`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { SetTransactionsCategoryDocument } from './SetTransactionsCategory.generated';

export const setTransactionsCategory = createMutation(() => ({
  query: SetTransactionsCategoryDocument,
  wrap: (run) => onlyOnce('setTransactionsCategory')(run),
}));
