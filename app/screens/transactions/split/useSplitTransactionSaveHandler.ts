/*
 * Checks and saves the edited split. `handleSave` rejects invalid amounts, lets a pending
 * transaction show its message first, and then passes `save` to `run`. `save` sends the rows,
 * reports success to the user, the caller and analytics, and closes the modal last.
 */
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { didAnyFieldsOnSplitsChange } from '~/models/transactions/splits/didAnyFieldsOnSplitsChange';
import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import { toCents, toSplitInputs } from '~/models/transactions/splits/splitRows';
import { splitTransaction } from '~/mutations/transactions/splitTransaction';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useBusy } from '~/utilities/react/useBusy';
import { Interaction } from './splitTransactionInteractions';
import { createSplitTransactionsEvent } from './createSplitTransactionsEvent';
import type { SplitEditor } from './useSplitTransactionHandlers';
import { useShowPendingMessageModal } from './useShowPendingMessageModal';

export function useSplitTransactionSaveHandler(
  { parentTransaction, onSplitComplete }: SplitParams,
  editor: SplitEditor,
) {
  const closeModal = useCloseModal();
  const { editedSplitTransactions: rows, splitMethod } = editor;
  const { id, amount, shortName, pending } = parentTransaction;
  const [runningMutation, run] = useBusy();
  // A ref, not state, so `handleSave` reads its value at the moment of the tap.
  const { showPendingMessageModal, wasShownPendingMessageModal } = useShowPendingMessageModal();

  // Catches its own errors, so the callers need not handle a rejected save.
  const save = async (): Promise<void> => {
    try {
      const { data } = await splitTransaction({
        transactionNodeId: id,
        splits: toSplitInputs(rows, amount),
        splitStatus: splitMethod,
      });
      // Demo mode returns no `data`, because it shows an alert instead of sending the request.
      if (!data) return;
      const first = data.splitTransaction?.transaction?.splitTransactions[0];
      // A response without any split counts as a failure, because `onSplitComplete` needs the id
      // of the first one. The throw skips the success message and leaves the modal open.
      if (!first) throw new Error('No split transactions in response');
      trackEvent('Transaction Split');
      Toast.show({ variant: 'success', title: `Successfully split ${shortName}`, description: '' });
      onSplitComplete(first.id);
      // Compares the rows with `initialSplits` to report what kind of change was saved.
      createSplitTransactionsEvent({
        interaction: Interaction.save,
        method: splitMethod,
        edit_state: editor.isEditingExistingSplit,
        split_count: rows.length,
        update_type: didAnyFieldsOnSplitsChange(editor.initialSplits, rows, parentTransaction),
      });
      await closeModal();
    } catch (error) {
      // Also receives errors from the steps after the request, not just from the request itself.
      handleMutationError(error);
    }
  };

  const handleSave = (): void => {
    Keyboard.dismiss();
    // `toCents` returns `null` for an amount it cannot convert. One such row blocks the whole
    // save, and no request is sent.
    if (rows.some((row) => toCents(row.amount) === null)) {
      trackEvent('Transaction Invalid Split Amount', { is_error: true });
      Toast.show({
        variant: 'warning',
        title: `Unable to split ${shortName}`,
        description: 'Please fix the invalid split amount',
      });
    } else if (pending && !wasShownPendingMessageModal.current)
      showPendingMessageModal(() => run(save));
    else void run(save);
  };

  return { handleSave, runningMutation };
}
