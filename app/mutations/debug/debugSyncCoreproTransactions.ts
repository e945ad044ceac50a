/*
 * Sends the DebugSyncCoreproTransactions mutation.
 */
import { createMutation } from '~/graphql/createMutation';
import { DebugSyncCoreproTransactionsDocument } from './DebugSyncCoreproTransactions.generated';

export const debugSyncCoreproTransactions = createMutation(() => ({
  query: DebugSyncCoreproTransactionsDocument,
  // Supplies the empty variables, so callers pass no arguments.
  wrap: (run) => () => run({}),
}));
