/*
 * Defines the mutation that deletes a transaction rule. A repeat after a lost response carries the
 * same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DestroyTransactionRuleDocument } from './DestroyTransactionRule.generated';

export const destroyTransactionRule = createMutation(() => ({
  query: DestroyTransactionRuleDocument,
  wrap: (run) => onlyOnce('destroyTransactionRule')(run),
}));
