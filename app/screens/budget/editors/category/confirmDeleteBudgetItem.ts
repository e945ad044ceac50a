/*
 * Asks the user to confirm, then deletes a category's budget and reports the result in a toast and
 * an analytics event.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { deleteBudgetItem } from '~/mutations/budget/deleteBudgetItem';
import { showAlert } from '~/navigation/helpers/showAlert';

interface Deletion {
  budgetItemId: string;
  label: string;
  savingsTarget: number;
  onDeleted: () => void;
}

/**
 * `label` and `onDeleted` are taken out, so the mutation receives just the item's id and the
 * savings target.
 */
async function remove({ label, onDeleted, ...input }: Deletion): Promise<void> {
  try {
    await deleteBudgetItem(input);
  } catch {
    trackEvent('Budget Item Failed to Delete', { is_error: true, transactionCategory: label });
    Toast.show({
      variant: 'warning',
      description: `Something went wrong, and your ${label} budget wasn't deleted.`,
    });
    // Skips `onDeleted` after a failure, so the caller acts only on a real deletion. The error
    // goes no further than this function.
    return;
  }
  onDeleted();
  trackEvent('Budget Item Deleted Toast', { transactionCategory: label });
  Toast.show({ variant: 'success', description: `Successfully deleted your ${label} budget.` });
}

/**
 * The deletion runs only from the first button. Cancel has no handler.
 */
export const confirmDeleteBudgetItem = (deletion: Deletion): Promise<void> =>
  showAlert({
    title: 'Delete budget?',
    message: `Are you sure you want to delete your ${deletion.label} budget?`,
    canClose: false,
    buttons: [
      { text: 'Yes, Delete Budget', variant: 'warning', onPress: () => remove(deletion) },
      { text: 'Cancel', variant: 'secondary' },
    ],
  });
