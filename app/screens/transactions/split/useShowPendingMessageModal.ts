/*
 * Explains that a pending transaction may still change, and remembers that it did so. The caller
 * passes the action to continue with, which runs when the user presses the only button.
 */
import { useRef } from 'react';
import { useAppName } from '~/config/useAppName';
import { showAlert } from '~/navigation/helpers/showAlert';
import { Interaction } from './splitTransactionInteractions';
import { createSplitTransactionsEvent } from './createSplitTransactionsEvent';

export function useShowPendingMessageModal() {
  const appName = useAppName();
  // A ref, because nothing on screen depends on it. It lasts as long as the component is mounted,
  // so the caller can skip the message on a later save.
  const wasShownPendingMessageModal = useRef(false);

  const showPendingMessageModal = (onPress: () => Promise<unknown>): void => {
    wasShownPendingMessageModal.current = true;
    createSplitTransactionsEvent({ interaction: Interaction.pending_modal_shown });
    void showAlert({
      title: 'This transaction is pending',
      message: `This transaction has not yet settled with your bank.  Once it does, ${appName} will update to the final settlement amount and reflect any difference as a new transaction within this split.`,
      buttons: [{ text: 'Got it, thanks', variant: 'primary', onPress }],
      canClose: false,
    });
  };

  return { showPendingMessageModal, wasShownPendingMessageModal };
}
