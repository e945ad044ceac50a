import type { Clipboard } from './types';

/** What is open as a modal keeps the focus, so the text has to stand where the focus is. */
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

// Over plain http a page gets no clipboard.
const { clipboard: own } = navigator as Partial<Navigator>;

export const clipboard: Clipboard = {
  // Reading asks the user for permission; a refusal is like an empty clipboard.
  getString: async () => own?.readText().catch(() => '') ?? '',
  setString: async (text) => (own ? own.writeText(text) : copySelected(text)),
};
