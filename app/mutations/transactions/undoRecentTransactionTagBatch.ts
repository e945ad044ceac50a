import { createMutation } from '~/graphql/createMutation';
import { UndoRecentTransactionTagBatchDocument } from './UndoRecentTransactionTagBatch.generated';

export const undoRecentTransactionTagBatch = createMutation(
  () => UndoRecentTransactionTagBatchDocument,
);
