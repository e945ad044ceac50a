import { PREFIX, write } from '../otherTabs/otherTabs.web';
import type { KeyValueStorage } from './types';

// All methods are async, because `localStorage` itself throws if the browser blocks storage.
// Callers then get a rejected promise, as for any other failure.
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
