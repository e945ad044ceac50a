import type { AppStore } from './AppStore';

const loads = new WeakMap<AppStore, Promise<void>>();
const LOADED = Promise.resolve();
const unreadable = new WeakSet<AppStore>();

export const isStoreLoaded = (store: AppStore): boolean => loads.get(store) === LOADED;

export const markStoreUnreadable = (store: AppStore): void => void unreadable.add(store);

/** It runs on defaults, while the device still holds what the user had. */
export const isStoreUnreadable = (store: AppStore): boolean => unreadable.has(store);

/** One load for each store: later calls share it. */
export function startLoadingStore(store: AppStore, load: () => Promise<void>): Promise<void> {
  const running = loads.get(store);
  if (running) return running;
  const loading = load().then(() => {
    loads.set(store, LOADED);
  });
  loads.set(store, loading);
  return loading;
}
