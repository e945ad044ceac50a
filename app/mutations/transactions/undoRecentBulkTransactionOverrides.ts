/*
 * Defines the mutation that undoes recent bulk overrides of transactions and passes its run
 * through `onlyOnce` under a key equal to the export's name.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { UndoRecentBulkTransactionOverridesDocument } from './UndoRecentBulkTransactionOverrides.generated';

export const undoRecentBulkTransactionOverrides = createMutation(() => ({
  query: UndoRecentBulkTransactionOverridesDocument,
  wrap: (run) => onlyOnce('undoRecentBulkTransactionOverrides')(run),
}));
