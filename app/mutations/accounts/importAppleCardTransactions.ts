/*
 * Sends the mutation that imports Apple Card transactions, with variables from the caller.
 */
import { createMutation } from '~/graphql/createMutation';
import { ImportAppleCardTransactionsDocument } from './ImportAppleCardTransactions.generated';

export const importAppleCardTransactions = createMutation(
  () => ImportAppleCardTransactionsDocument,
);
