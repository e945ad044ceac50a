import { Toast } from '~/component-library';
import { isRefusal } from '~/graphql/isRefusal';
import { undoRecentBulkTransactionOverrides } from '~/mutations/transactions/undoRecentBulkTransactionOverrides';
import { undoRecentTransactionTagBatch } from '~/mutations/transactions/undoRecentTransactionTagBatch';
import { trackBulkEditUndoError, trackBulkEditUndoingChanges } from './bulkEditEvents';
import type { BulkEditUndoRequest } from './BulkEditRequest';
import { countOf, getErrorReason, theseTransactions } from './bulkEditWords';

async function handleUndo(request?: BulkEditUndoRequest): Promise<void> {
  if (!request) return;
  const { type, transactionIds, batchReference } = request;
  const transactionOverrideIds = [...request.transactionOverrideIds];
  const transactionCount = transactionIds.length;
  try {
    const { data } = await (batchReference === undefined
      ? undoRecentBulkTransactionOverrides({ transactionOverrideIds })
      : undoRecentTransactionTagBatch({ batchReference, transactionOverrideIds }));
    // Demo mode sends nothing, and says so itself.
    if (!data) return;
  } catch (error) {
    const errorReason = getErrorReason(error);
    trackBulkEditUndoError({ transactionCount, editType: type, errorReason });
    Toast.show({
      variant: 'warning',
      title: 'Error Undoing Transactions Changes',
      description: `There was an error undoing the ${type} change to ${theseTransactions(transactionCount)}.`,
      // What the service refuses, such as a change that is undone already, it would refuse again.
      action: isRefusal(error)
        ? undefined
        : {
            actionType: 'button',
            button: { label: 'Undo', iconLeft: 'undo', onPress: () => handleUndo(request) },
          },
    });
    return;
  }
  trackBulkEditUndoingChanges({ transactionCount, editType: type });
  Toast.show({
    variant: 'success',
    description: `Reverted ${type} change for ${countOf(transactionCount, 'transaction')}`,
  });
}

/** Reverts a change of several transactions and tells the user. It never fails. */
export const useHandleBulkEditUndo = () => handleUndo;
