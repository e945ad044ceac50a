import type { Clipboard } from './types';

/**
 * Copies the text from a temporary field. The field is next to the focused element, because an open
 * modal does not let the focus leave it.
 */
function copySelected(text: string): void {
  const focused = document.activeElement as HTMLElement | null;
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  Object.assign(field.style, { position: 'fixed', top: '0', opacity: '0' });
  (focused?.parentElement ?? document.body).append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  focused?.focus({ preventScroll: true });
  if (!isCopied) throw new DOMException('The browser refused to copy', 'NotAllowedError');
}

// Undefined on a page that was loaded over plain HTTP, where browsers provide no clipboard.
const { clipboard: own } = navigator as Partial<Navigator>;

export const clipboard: Clipboard = {
  // Reading asks the user for permission. If they refuse, the clipboard counts as empty.
  getString: async () => own?.readText().catch(() => '') ?? '',
  setString: async (text) => (own ? own.writeText(text) : copySelected(text)),
};
