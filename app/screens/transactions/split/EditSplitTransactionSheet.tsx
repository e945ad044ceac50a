/*
 * Offers two actions for a transaction that is already split: changing the split or removing it.
 * Changing closes this sheet and opens the split editor with the same parent and callback.
 * Removing asks for confirmation first, then sends the mutation and reports the id of the parent
 * through `onSplitComplete`.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ContentRow, Text, Toast } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import { unsplitTransaction } from '~/mutations/transactions/unsplitTransaction';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { Interaction } from './splitTransactionInteractions';
import { createSplitTransactionsEvent } from './createSplitTransactionsEvent';

export function EditSplitTransactionSheet({
  parentTransaction,
  onSplitComplete,
  onRequestClose,
}: SplitParams & { onRequestClose: () => void }) {
  const appName = useAppName();
  const { id, name, splitTransactions: parts } = parentTransaction;

  const remove = async (): Promise<void> => {
    try {
      // Recorded before the request, so it counts attempts, while "Transaction Split Removed"
      // below counts only answers with data. Without parts, the method is undefined and the count
      // is 0.
      createSplitTransactionsEvent({
        interaction: Interaction.remove,
        method: parts[0]?.splitStatus,
        split_count: parts.length,
      });
      const { data } = await unsplitTransaction({ transactionNodeId: id });
      // Demo mode returns no `data`, because it shows an alert instead of sending the request.
      if (!data) return;
      trackEvent('Transaction Split Removed');
      Toast.show({
        variant: 'success',
        description: `Successfully Removed Transaction Split For "${name}"`,
      });
      // Reached only after a removal that returned data, so neither demo mode nor an error reports
      // a completed change.
      onSplitComplete(id);
    } catch (error) {
      handleMutationError(error);
    } finally {
      // Runs after success, after an error and after the early return of demo mode, so the sheet
      // closes in all three cases.
      onRequestClose();
    }
  };
  const askToRemove = (): void =>
    void showAlert({
      title: 'Are you sure you want to remove this split?',
      message: `This will delete the split transactions from ${appName} and restore the original transaction details.  You will lose any notes or categorization added to the split.`,
      buttons: [{ text: 'Yes, remove split', variant: 'warning', onPress: remove }],
      canClose: true,
      onDismiss: () => trackEvent('Transaction Split Remove Modal Dismissed'),
    });
  const update = (): void => {
    // Closes this sheet before the editor opens, so that the editor does not open on top of it.
    onRequestClose();
    void openModal(Route.AppModal_SplitTransaction, { parentTransaction, onSplitComplete });
  };

  return (
    <Box pb={2}>
      <Box ph={3} pv={2} bb={1} borderColor="qz-color-border-default">
        <Text.HeadingXXSmall accessibilityRole="header">Edit Split</Text.HeadingXXSmall>
      </Box>
      <ContentRow label="Update Split" indicator="chevronRight" border onPress={update} />
      <ContentRow label="Remove Split" indicator="chevronRight" onPress={askToRemove} />
    </Box>
  );
}
