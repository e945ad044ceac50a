/*
 * Defines the mutation that sets the tags of several transactions and passes its run through
 * `onlyOnce` under a key equal to the export's name.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { SetTransactionTagsForTransactionsDocument } from './SetTransactionTagsForTransactions.generated';

export const setTransactionTagsForTransactions = createMutation(() => ({
  query: SetTransactionTagsForTransactionsDocument,
  wrap: (run) => onlyOnce('setTransactionTagsForTransactions')(run),
}));
