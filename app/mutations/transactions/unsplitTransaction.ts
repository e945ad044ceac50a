/*
 * Defines the mutation that reverses a transaction's split, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { UnsplitTransactionDocument } from './UnsplitTransaction.generated';

export const unsplitTransaction = createMutation(() => UnsplitTransactionDocument);
