/*
 * Defines the mutation that updates an existing transaction tag.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateTransactionTagDocument } from './UpdateTransactionTag.generated';

export const updateTransactionTag = createMutation(() => UpdateTransactionTagDocument);
