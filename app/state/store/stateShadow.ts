import { runLater } from '~/utilities/timing/runLater';

import type { AppStore } from './AppStore';
import type { RootState } from './RootState';

const shadows = new WeakMap<AppStore, RootState>();

export const getShadow = (store: AppStore): RootState | undefined => shadows.get(store);

/** Keeps a copy of the latest state, because the store can't be read while a reducer runs. */
export function initStoreForGetState_UNSAFE(store: AppStore | undefined, retries = 3): void {
  if (!store || shadows.has(store)) return;
  try {
    shadows.set(store, store.getState());
  } catch {
    if (retries > 0) runLater(() => initStoreForGetState_UNSAFE(store, retries - 1), 0);
    return;
  }
  store.subscribe(() => shadows.set(store, store.getState()));
}
