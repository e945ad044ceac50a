/*
 * Checks the edited rows and sends them as a split of the parent transaction. handleSave is the
 * way in: it stops at an invalid amount, shows a notice once for a pending transaction, and
 * otherwise runs save. The notice's button runs save directly, so the user need not press Save
 * twice. Both ways go through the same run from useBusy, whose running flag is returned to the
 * screen.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { didAnyFieldsOnSplitsChange } from '~/models/transactions/splits/didAnyFieldsOnSplitsChange';
import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import { toCents, toSplitInputs } from '~/models/transactions/splits/splitRows';
import { splitTransaction } from '~/mutations/transactions/splitTransaction';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useBusy } from '~/utilities/react/useBusy';
import { Interaction } from '~/utilities/transactions/splitTransactionInteractions';
import { createSplitTransactionsEvent } from './createSplitTransactionsEvent';
import type { SplitEditor } from './useSplitTransactionHandlers';

export function useSplitTransactionSaveHandler(
  { parentTransaction, onSplitComplete }: SplitParams,
  editor: SplitEditor,
) {
  const { editedSplitTransactions: rows, splitMethod } = editor;
  const { id, amount, shortName, pending } = parentTransaction;
  const appName = useAppName();
  const [runningMutation, run] = useBusy();
  // A ref will do, because nothing on the screen depends on it. It lasts as long as the editor is
  // mounted, so a second attempt after a failed save does not show the notice again.
  const wasShownPendingMessageModal = useRef(false);

  // The steps after the request run only if it succeeds. On an error the modal is not closed, so
  // the user can try again with the rows as they stand.
  const save = async (): Promise<void> => {
    try {
      const { data } = await splitTransaction({
        transactionNodeId: id,
        splits: toSplitInputs(rows, amount),
        splitStatus: splitMethod,
      });
      // Demo mode sends nothing, and says so itself.
      if (!data) return;
      // An answer without any part counts as a failure. It has to be caught before the success
      // toast and before onSplitComplete, which needs the id of the first part.
      const first = data.splitTransaction?.transaction?.splitTransactions[0];
      if (!first) throw new Error('No split transactions in response');
      trackEvent('Transaction Split');
      Toast.show({ variant: 'success', title: `Successfully split ${shortName}`, description: '' });
      onSplitComplete(first.id);
      // Compares the rows with those the editor started from, to report what kind of change was
      // saved.
      createSplitTransactionsEvent({
        interaction: Interaction.save,
        method: splitMethod,
        edit_state: editor.isEditingExistingSplit,
        split_count: rows.length,
        update_type: didAnyFieldsOnSplitsChange(editor.initialSplits, rows, parentTransaction),
      });
      // Awaited inside the try block, so save ends only when closing has, and an error while
      // closing is handled like one from the request.
      await closeAppModal(Route.AppModal_SplitTransaction);
    } catch (error) {
      handleMutationError(error);
    }
  };

  const warnOfPending = (): void => {
    // Set before the alert is shown, so that a further press on Save goes straight to saving.
    wasShownPendingMessageModal.current = true;
    createSplitTransactionsEvent({ interaction: Interaction.pending_modal_shown });
    void showAlert({
      title: 'This transaction is pending',
      message: `This transaction has not yet settled with your bank.  Once it does, ${appName} will update to the final settlement amount and reflect any difference as a new transaction within this split.`,
      buttons: [{ text: 'Got it, thanks', variant: 'primary', onPress: () => run(save) }],
      canClose: false,
    });
  };

  const handleSave = (): void => {
    Keyboard.dismiss();
    // Only null counts as invalid, so a row of zero cents passes. This check comes before the
    // pending notice, because the notice's button saves without checking again.
    if (rows.some((row) => toCents(row.amount) === null)) {
      trackEvent('Transaction Invalid Split Amount', { is_error: true });
      Toast.show({
        variant: 'warning',
        title: `Unable to split ${shortName}`,
        description: 'Please fix the invalid split amount',
      });
    } else if (pending && !wasShownPendingMessageModal.current) warnOfPending();
    else void run(save);
  };

  return { handleSave, runningMutation };
}
