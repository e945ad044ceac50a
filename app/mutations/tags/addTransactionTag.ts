/*
 * Defines the mutation that adds a transaction tag. A repeat after a lost response carries the
 * same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { AddTransactionTagDocument } from './AddTransactionTag.generated';

export const addTransactionTag = createMutation(() => ({
  query: AddTransactionTagDocument,
  wrap: (run) => onlyOnce('addTransactionTag')(run),
}));
