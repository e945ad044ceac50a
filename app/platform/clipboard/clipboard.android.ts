/*
 * Reads and writes the clipboard through `expo-clipboard`, and rejects if the system doesn't
 * accept the text.
 */
import { getStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  getString: () => getStringAsync(),
  async setString(text, { isSensitive = false } = {}) {
    if (!(await setStringAsync(text, { android: { isSensitive } })))
      throw new Error('The clipboard refused the text');
  },
};
