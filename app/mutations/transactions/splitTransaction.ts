/*
 * Defines the mutation that splits a transaction, without wrapping its run.
 */
import { createMutation } from '~/graphql/createMutation';
import { SplitTransactionDocument } from './SplitTransaction.generated';

export const splitTransaction = createMutation(() => SplitTransactionDocument);
