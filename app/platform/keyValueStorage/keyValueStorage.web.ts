import type { KeyValueStorage } from './types';

// Other pages of the same origin keep things there too.
const PREFIX = 'velmor-money/';

// Reading `localStorage` itself throws where the browser blocks storage: inside the promise, the
// caller learns of it as of any other failure.
export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(PREFIX + key),
  setItem: async (key, value) => localStorage.setItem(PREFIX + key, value),
  removeItem: async (key) => localStorage.removeItem(PREFIX + key),
  getAllKeys: async () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
  multiRemove: async (keys) => {
    for (const key of keys) localStorage.removeItem(PREFIX + key);
  },
};
