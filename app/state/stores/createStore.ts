/*
 * Builds a zustand store and connects it to the features that all small stores share. The store
 * gets change logging and is entered in the registry by its id, along with its hidden fields and
 * its reset for logout. Unless it lives in memory only, `persistStore` then links it to the device
 * storage.
 */
import { create, type StoreApi } from 'zustand';

import { logChanges } from './logChanges';
import { persistStore } from './persistStore';
import { logoutResets, redactedFields, registeredStores, type RegisteredStore } from './registry';
import type {
  MemoryStoreOptions,
  PersistedStore,
  PersistedStoreOptions,
  SmallStore,
} from './storeTypes';

/**
 * Returns to the values from the store's creation, not to those loaded from the device.
 */
function resetFields<State>(store: StoreApi<State>, fields: true | readonly (keyof State)[]): void {
  const initial = store.getInitialState();
  // The second argument replaces the whole state instead of merging into it.
  if (fields === true) store.setState(initial, true);
  else {
    // For `['places']` this gives `{ places: [] }`, and merging it leaves the other fields as they
    // are.
    const chosen = fields.map((field) => [field, initial[field]]);
    store.setState(Object.fromEntries(chosen) as Partial<State>);
  }
}

/**
 * Creates a small store for one feature. Functions passed to `setState` must have no side effects,
 * because they may run again once the stored values have loaded.
 */
export function createStore<State extends object>(
  options: PersistedStoreOptions<NoInfer<State>>,
  createInitialState: () => State,
): PersistedStore<State>;
/**
 * A store in memory has no `persist` property, so code that needs one fails to compile.
 */
export function createStore<State extends object>(
  options: MemoryStoreOptions<NoInfer<State>>,
  createInitialState: () => State,
): SmallStore<State>;
export function createStore<State extends object>(
  options: PersistedStoreOptions<State> | MemoryStoreOptions<State>,
  createInitialState: () => State,
): SmallStore<State> {
  const { id, resetOnLogout = true, redactFromLogging = [] } = options;
  const store = create<State>()(createInitialState);
  const redacted = new Set(redactFromLogging);
  logChanges(id, store, redacted);

  // The id is the key in each registry, so a second store with the same id takes the place of the
  // first.
  registeredStores.set(id, store as unknown as RegisteredStore);
  redactedFields.set(id, [...redacted]);
  if (resetOnLogout) logoutResets.set(id, () => resetFields(store, resetOnLogout));

  if (options.persistToDeviceStorage === false) return store;
  // Adds `persist` to the hook itself, so the registered store and the returned one are the same
  // object.
  return Object.assign(store, { persist: persistStore(id, store, options.schema) });
}
