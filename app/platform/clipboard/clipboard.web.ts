import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  // Reading asks the user for permission; a refusal is like an empty clipboard.
  getString: async () => navigator.clipboard.readText().catch(() => ''),
  setString: async (text) => navigator.clipboard.writeText(text),
};
