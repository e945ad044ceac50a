/*
 * Defines the mutation that deletes all transaction rules in one request.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteAllTransactionRulesDocument } from './DeleteAllTransactionRules.generated';

export const deleteAllTransactionRules = createMutation(() => DeleteAllTransactionRulesDocument);
