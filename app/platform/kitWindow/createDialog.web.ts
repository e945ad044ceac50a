/** The browser's own modal: above everything the app shows, and the only thing that has focus. */
export function createDialog(title: string, style: Record<string, string>): HTMLDialogElement {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', title);
  Object.assign(dialog.style, { border: 'none', fontFamily: 'system-ui, sans-serif', ...style });
  return dialog;
}
