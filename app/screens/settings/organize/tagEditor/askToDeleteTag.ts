/*
 * Asks the user to confirm before a custom tag is deleted, and runs the deletion from the alert's
 * warning button. Success shows a toast, tracks the event and then calls `onDeleted`. A thrown
 * error is tracked and shown in a second alert instead, without calling `onDeleted`, so the
 * caller's screen stays open.
 */
import {
  trackTransactionTagDeactivated,
  trackTransactionTagError,
} from '~/components/transactions/edits/trackTransactionTag';
import { deleteTransactionTag } from '~/mutations/tags/deleteTransactionTag';
import { showAlert } from '~/navigation/helpers/showAlert';
import { showTagToast } from './showTagToast';

export function askToDeleteTag(
  { id, tagName }: { id: string; tagName: string },
  onDeleted: () => void,
): void {
  const remove = async (): Promise<void> => {
    try {
      const { data } = await deleteTransactionTag({ transactionTagId: id });
      // Without data there is no confirmed deletion, so neither the toast nor `onDeleted` follows.
      if (!data) return;
    } catch (error) {
      trackTransactionTagError({
        errorType: 'Tag Delete Error',
        errorReason: error instanceof Error ? error.message : 'unknown',
        tagName,
      });
      void showAlert({
        title: 'Unable To Delete Tag',
        message: 'We encountered an error while deleting your tag. Please try again later.',
      });
      return;
    }
    showTagToast('removed', tagName);
    trackTransactionTagDeactivated({ tagName: '' });
    onDeleted();
  };
  // `remove` is only handed over here; the second button has no handler and deletes nothing.
  void showAlert({
    title: `Delete ${tagName} Tag`,
    message: `Are you sure you want to delete your custom tag, ${tagName}? This cannot be undone. Transactions that had this tag will no longer be grouped together.`,
    buttons: [
      { text: 'Yes, Delete', variant: 'warning', onPress: remove },
      { text: 'Got it, Thanks', variant: 'secondary' },
    ],
  });
}
