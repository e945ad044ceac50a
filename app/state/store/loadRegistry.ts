import type { AppStore } from './AppStore';

const loads = new WeakMap<AppStore, Promise<void>>();
const LOADED = Promise.resolve();
const unreadable = new WeakSet<AppStore>();

export const isStoreLoaded = (store: AppStore): boolean => loads.get(store) === LOADED;

export const markStoreUnreadable = (store: AppStore): void => void unreadable.add(store);

/**
 * Whether the stored state could not be read. In that case, the store's default values do not show
 * whether a user is signed in.
 */
export const isStoreUnreadable = (store: AppStore): boolean => unreadable.has(store);

/** Loads a store only once. Later calls share the same load. */
export function startLoadingStore(store: AppStore, load: () => Promise<void>): Promise<void> {
  const running = loads.get(store);
  if (running) return running;
  const loading = load().then(() => {
    loads.set(store, LOADED);
  });
  loads.set(store, loading);
  return loading;
}
