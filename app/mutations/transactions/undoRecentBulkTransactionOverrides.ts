import { createMutation } from '~/graphql/createMutation';
import { UndoRecentBulkTransactionOverridesDocument } from './UndoRecentBulkTransactionOverrides.generated';

export const undoRecentBulkTransactionOverrides = createMutation(
  () => UndoRecentBulkTransactionOverridesDocument,
);
