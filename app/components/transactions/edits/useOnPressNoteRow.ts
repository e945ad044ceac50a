/*
 * Edits a transaction's note through a sheet. The returned function opens the sheet with a
 * callback, which turns a blank note into null, saves it, reports the result in a toast and closes
 * the sheet. The sheet supplies the earlier note, which serves only to word the success message.
 */
import { useCallback } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { setNote } from '~/mutations/transactions/setNote';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { type EditedTransaction, readQuickEdits } from './readQuickEdits';

interface NoteChange {
  initialNote: string | null;
  newNote: string | null;
  onRequestClose: () => void;
}

/**
 * Expects a blank note to be null already. From "Lunch" to null gives "Note removed", from null to
 * "Lunch" gives "Note added", and null to null falls back to "Note updated".
 */
function describeChange(initialNote: string | null, note: string | null): string {
  if (initialNote === null) return note === null ? 'Note updated' : 'Note added';
  return note === null ? 'Note removed' : 'Note updated';
}

/** Returns a function that opens the sheet for a transaction's note. */
export function useOnPressNoteRow({ transaction: source }: { transaction: EditedTransaction }) {
  const transaction = readQuickEdits(source);

  return useCallback((): void => {
    if (!transaction) return;
    const onChange = async ({ initialNote, newNote, onRequestClose }: NoteChange) => {
      // Removes a blank note, because the transaction would otherwise show the icon for a note.
      const note = newNote?.trim() ? newNote : null;
      try {
        // A note with any visible text is saved exactly as typed, including spaces at its ends,
        // because the trimmed text is only used for the blank check.
        await setNote({ note, transactionNodeId: transaction.id });
      } catch (error) {
        logger.warn('A note could not be saved', { error });
        trackEvent('Transaction Note Unsuccessfully Updated', { is_error: true });
        Toast.show({
          variant: 'warning',
          title: 'Failed to update note',
          description: 'There was an issue updating the note. Please try again or contact support.',
        });
        // Returning here skips `onRequestClose`, so this callback does not close the sheet after a
        // failure.
        return;
      }
      trackEvent('Transaction Note Successfully Updated');
      Toast.show({ variant: 'success', description: describeChange(initialNote, note) });
      onRequestClose();
    };
    void openModal(Route.AppModal_TransactionNote, {
      transactionNodeId: transaction.id,
      onChange,
    });
  }, [transaction]);
}
