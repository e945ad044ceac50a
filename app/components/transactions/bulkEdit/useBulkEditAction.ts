import { useCallback } from 'react';
import { Toast } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { isRefusal } from '~/graphql/isRefusal';
import { markStale } from '~/graphql/markStale';
import type { BulkEditHandler, BulkEditRequest, BulkEditType } from './BulkEditRequest';
import { countOf, getErrorReason } from './bulkEditWords';
import { type BulkEditResult, toUndoRequest } from './toUndoRequest';
import { resetAllBulkEdit, useBulkEditTransactionsStore } from './useBulkEditTransactionsStore';
import { useHandleBulkEditUndo } from './useHandleBulkEditUndo';

/** Defines how a change is sent, tracked and reported to the user. */
export interface BulkEditPlan {
  run: () => Promise<BulkEditResult | null | undefined>;
  trackSuccess: () => void;
  trackError: (failure: { errorReason: string }) => void;
  /** Returns the success message. `transactions` is a text such as "1 transaction". */
  success: (transactions: string) => string;
  errorTitle: string;
  error: string;
}

export interface BulkEditAction<Type extends BulkEditType> {
  openSheet: (handler: BulkEditHandler<Type>) => Promise<void>;
  isUndoAlwaysOffered?: boolean;
  plan: (request: BulkEditRequest<Type>, ids: string[]) => BulkEditPlan;
}

/**
 * Returns a function that opens the sheet for a bulk edit. Define `action` outside the component,
 * because a new object would create a new function in each render.
 */
export function useBulkEditAction<Type extends BulkEditType>(
  action: BulkEditAction<Type>,
): () => void {
  const bulkEditUndoActionVisible = useAbTest('bulkEditUndoAction');
  const undo = useHandleBulkEditUndo();
  return useCallback(() => {
    const handler: BulkEditHandler<Type> = async (request) => {
      const ids = request.transactions.map(({ id }) => id);
      const { run, ...told } = action.plan(request, ids);
      const { selectedTransactions } = useBulkEditTransactionsStore.getState();
      let result: BulkEditResult | null | undefined;
      try {
        result = await run();
      } catch (error) {
        if (isRefusal(error)) markStale('transactionList', 'transactionAggregations');
        told.trackError({ errorReason: getErrorReason(error) });
        Toast.show({ variant: 'warning', title: told.errorTitle, description: told.error });
        return false;
      }
      // Does not count transactions that were deleted on another device in the meantime.
      const count = result?.transactions?.length ?? ids.length;
      if (count < ids.length) markStale('transactionList', 'transactionAggregations');
      told.trackSuccess();
      const isUndoOffered = action.isUndoAlwaysOffered || bulkEditUndoActionVisible;
      const undoRequest = isUndoOffered ? toUndoRequest(request.type, result) : undefined;
      Toast.show({
        variant: 'success',
        description: told.success(countOf(count, 'transaction')),
        action: undoRequest && {
          actionType: 'button',
          button: { label: 'Undo', iconLeft: 'undo', onPress: () => undo(undoRequest) },
        },
      });
      // Ends bulk edit mode, unless the user has selected other transactions while the request was
      // running.
      if (useBulkEditTransactionsStore.getState().selectedTransactions === selectedTransactions) {
        resetAllBulkEdit();
      }
      return true;
    };
    void action.openSheet(handler);
  }, [action, bulkEditUndoActionVisible, undo]);
}
