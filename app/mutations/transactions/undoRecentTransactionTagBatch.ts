/*
 * Defines the mutation that undoes a recent batch of transaction tags, with its run passed through
 * `onlyOnce` under its own key.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { UndoRecentTransactionTagBatchDocument } from './UndoRecentTransactionTagBatch.generated';

export const undoRecentTransactionTagBatch = createMutation(() => ({
  query: UndoRecentTransactionTagBatchDocument,
  wrap: (run) => onlyOnce('undoRecentTransactionTagBatch')(run),
}));
