/*
 * Defines the mutation that renames several transactions, with `onlyOnce` around its run instead
 * of `countEdit`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { RenameTransactionsDocument } from './RenameTransactions.generated';

export const renameTransactions = createMutation(() => ({
  query: RenameTransactionsDocument,
  wrap: (run) => onlyOnce('renameTransactions')(run),
}));
