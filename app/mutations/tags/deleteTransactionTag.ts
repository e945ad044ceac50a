/*
 * Defines the mutation that deletes a transaction tag. A repeat after a lost response carries the
 * same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteTransactionTagDocument } from './DeleteTransactionTag.generated';

export const deleteTransactionTag = createMutation(() => ({
  query: DeleteTransactionTagDocument,
  wrap: (run) => onlyOnce('deleteTransactionTag')(run),
}));
