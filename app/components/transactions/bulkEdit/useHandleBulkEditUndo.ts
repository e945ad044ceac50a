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
    // In demo mode, nothing is undone and the response is empty. An alert has already told the
    // user, so no toast follows.
    if (!data) return;
  } catch (error) {
    const errorReason = getErrorReason(error);
    trackBulkEditUndoError({ transactionCount, editType: type, errorReason });
    Toast.show({
      variant: 'warning',
      title: 'Error Undoing Transactions Changes',
      description: `There was an error undoing the ${type} change to ${theseTransactions(transactionCount)}.`,
      // If the service refused the request, the toast has no "Undo" button. The service would
      // refuse the same request again, for example because the change is already undone.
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

/**
 * Returns a function that undoes a change of several transactions, and shows the user whether that
 * worked. It never throws.
 */
export const useHandleBulkEditUndo = () => handleUndo;
