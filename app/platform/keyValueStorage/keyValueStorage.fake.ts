/*
 * Keeps the items in memory. The factory creates the `Map`, so each run of it starts empty.
 */
import { createFake } from '../testing/createFake';
import type { KeyValueStorage } from './types';

export const keyValueStorage = createFake<KeyValueStorage>(() => {
  const items = new Map<string, string>();
  return {
    // A `Map` returns undefined for a missing key, but callers expect null.
    getItem: async (key) => items.get(key) ?? null,
    setItem: async (key, value) => void items.set(key, value),
    removeItem: async (key) => void items.delete(key),
    getAllKeys: async () => [...items.keys()],
    multiRemove: async (keys) => keys.forEach((key) => items.delete(key)),
  };
});
