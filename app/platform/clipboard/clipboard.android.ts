import { getStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  getString: () => getStringAsync(),
  async setString(text) {
    if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text');
  },
};
