/*
 * Asks for confirmation and then deletes a manual transaction. Only the first button of the alert
 * runs `remove`. The event, the message and the closing of the modal follow only if the request
 * returned data.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { deleteManualTransaction } from '~/mutations/transactions/deleteManualTransaction';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

/** Returns a function that deletes a manual transaction after a confirmation. */
export function useHandleDelete({ id, shortName }: { id: string; shortName: string }) {
  const closeModal = useCloseModal();
  const appName = useAppName();

  const remove = async (): Promise<void> => {
    try {
      const { data } = await deleteManualTransaction({ transactionNodeId: id });
      // Demo mode returns no `data`, because it shows an alert instead of sending the request.
      if (!data) return;
    } catch (error) {
      // Returns after reporting the error, so that a failed deletion neither shows the success
      // message nor closes the modal.
      handleMutationError(error);
      return;
    }
    trackEvent('Transaction Delete Manual');
    Toast.show({ variant: 'success', title: `Successfully deleted ${shortName}`, description: '' });
    // Comes last, because the transaction that the modal shows no longer exists.
    await closeModal();
  };

  return (): void => {
    // Counts how often the question is shown, whatever the answer. The event in `remove` counts
    // the completed deletions.
    trackEvent('Manual Transaction Delete Modal Shown');
    void showAlert({
      title: 'Are you sure you want to delete this transaction?',
      message: `This will remove the transaction from ${appName} and cannot be undone.`,
      canClose: true,
      buttons: [
        { text: 'Yes, delete transaction', variant: 'warning', onPress: remove },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });
  };
}
