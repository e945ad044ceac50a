/*
 * Builds a small dialog with one or two buttons. The confirm button resolves the promise with
 * true, and each other way to close the dialog with false.
 */
import { createDialog } from './createDialog.web';
import type { ShowKitDialog } from './types';

export const showKitDialog: ShowKitDialog = ({ title, message, confirmLabel, cancelLabel }) =>
  new Promise((resolve) => {
    const dialog = createDialog(title, 'card');
    const finish = (isConfirmed: boolean) => {
      dialog.remove();
      resolve(isConfirmed);
    };

    const heading = document.createElement('strong');
    // `textContent` shows the title as plain text, even if it contains markup.
    heading.textContent = title;
    const text = document.createElement('p');
    text.textContent = message;

    const addButton = (label: string, isConfirmed: boolean) => {
      const button = document.createElement('button');
      button.textContent = label;
      // As in the app's alerts, a message with a single button has no primary button.
      if (isConfirmed && cancelLabel) button.className = 'primary';
      button.addEventListener('click', () => finish(isConfirmed));
      dialog.append(button);
    };

    dialog.append(heading, text);
    // Added first, so it is on top and gets the focus when the dialog opens.
    addButton(confirmLabel, true);
    if (cancelLabel) addButton(cancelLabel, false);
    // Covers the Escape key and the `cancel` event that `createDialog.web` sends at logout.
    dialog.addEventListener('cancel', () => finish(false));
    document.body.append(dialog);
    dialog.showModal();
  });
