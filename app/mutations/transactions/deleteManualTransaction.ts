/*
 * Defines the mutation that deletes a manual transaction, with its run passed through `onlyOnce`
 * under its own key.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteManualTransactionDocument } from './DeleteManualTransaction.generated';

export const deleteManualTransaction = createMutation(() => ({
  query: DeleteManualTransactionDocument,
  wrap: (run) => onlyOnce('deleteManualTransaction')(run),
}));
