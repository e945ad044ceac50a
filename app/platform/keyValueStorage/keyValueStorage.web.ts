import { PREFIX, write } from '../otherTabs/otherTabs.web';
import type { KeyValueStorage } from './types';

// Reading `localStorage` itself throws where the browser blocks storage: inside the promise, the
// caller learns of it as of any other failure.
export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(PREFIX + key),
  setItem: async (key, value) => write(key, value),
  removeItem: async (key) => write(key, null),
  getAllKeys: async () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
  multiRemove: async (keys) => {
    for (const key of keys) write(key, null);
  },
};
