/*
 * Defines the mutation that saves a transaction rule. A repeat after a lost response carries the
 * same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { SaveTransactionRuleDocument } from './SaveTransactionRule.generated';

export const saveTransactionRule = createMutation(() => ({
  query: SaveTransactionRuleDocument,
  wrap: (run) => onlyOnce('saveTransactionRule')(run),
}));
