import { createDialog } from './createDialog.web';
import type { ShowKitDialog } from './types';

export const showKitDialog: ShowKitDialog = ({ title, message, confirmLabel, cancelLabel }) =>
  new Promise((resolve) => {
    const dialog = createDialog(title, {
      maxWidth: '320px',
      borderRadius: '12px',
      padding: '24px',
    });
    const finish = (isConfirmed: boolean) => {
      dialog.remove();
      resolve(isConfirmed);
    };

    const heading = document.createElement('strong');
    heading.textContent = title;
    const text = document.createElement('p');
    text.textContent = message;
    text.style.overflowWrap = 'anywhere';

    const addButton = (label: string, isConfirmed: boolean) => {
      const button = document.createElement('button');
      button.textContent = label;
      Object.assign(button.style, { font: 'inherit', padding: '12px 16px', marginRight: '8px' });
      button.addEventListener('click', () => finish(isConfirmed));
      dialog.append(button);
    };

    dialog.append(heading, text);
    addButton(confirmLabel, true);
    if (cancelLabel) addButton(cancelLabel, false);
    dialog.addEventListener('cancel', () => finish(false));
    document.body.append(dialog);
    dialog.showModal();
  });
