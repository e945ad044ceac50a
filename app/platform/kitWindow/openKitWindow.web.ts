/*
 * Shows the page in an iframe inside a dialog that fills the window, and resolves with the data of
 * its `done` message. Reports are passed on while the dialog stays open. The Close button and the
 * `cancel` event, which a logout also sends, resolve with null.
 */
import { keepSpareEntry } from '../systemBack/BackHandler.web';
import { originOf } from '../webView/originOf.web';
import { createDialog } from './createDialog.web';
import type { OpenKitWindow } from './types';

interface PageMessage {
  kitWindow?: 'report' | 'done';
  data?: unknown;
}

export const openKitWindow: OpenKitWindow = ({ url, title, onReport }) =>
  new Promise((resolve) => {
    const dialog = createDialog(title, 'page');

    const frame = document.createElement('iframe');
    frame.src = url;
    frame.title = title;
    // Lets the page focus its first input.
    frame.allow = 'focus-without-user-activation';
    Object.assign(frame.style, {
      // Prevents the gap that browsers leave below an inline frame.
      display: 'block',
      width: '100%',
      height: 'calc(100% - 48px)',
      border: 'none',
    });

    const close = document.createElement('button');
    close.textContent = 'Close';

    const finish = (answer: unknown) => {
      window.removeEventListener('message', receive);
      dialog.remove();
      keepSpareEntry();
      resolve(answer);
    };
    const receive = ({ source, origin, data }: MessageEvent<PageMessage | null>) => {
      // `window` also receives messages from other frames and scripts. A message counts only if it
      // comes from this iframe and from the origin of `url`, so the iframe is ignored after it
      // moves to another origin.
      if (source !== frame.contentWindow || origin !== originOf(url)) return;
      if (data?.kitWindow === 'report') onReport?.(data.data);
      if (data?.kitWindow === 'done') finish(data.data);
    };

    // Listens before the dialog is added to the document, because the iframe starts to load at
    // that point.
    window.addEventListener('message', receive);
    close.addEventListener('click', () => finish(null));
    // Handles the Escape key.
    dialog.addEventListener('cancel', () => finish(null));
    dialog.append(close, frame);
    document.body.append(dialog);
    dialog.showModal();
  });
