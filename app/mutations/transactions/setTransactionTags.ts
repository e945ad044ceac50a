/*
 * Defines the mutation that sets one transaction's tags, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetTagsToTransactionDocument } from './SetTagsToTransaction.generated';

export const setTransactionTags = createMutation(() => SetTagsToTransactionDocument);
