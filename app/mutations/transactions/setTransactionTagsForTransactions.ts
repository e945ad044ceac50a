import { createMutation } from '~/graphql/createMutation';
import { SetTransactionTagsForTransactionsDocument } from './SetTransactionTagsForTransactions.generated';

export const setTransactionTagsForTransactions = createMutation(
  () => SetTransactionTagsForTransactionsDocument,
);
