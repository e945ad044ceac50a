import { startupLog } from '~/startup/startupLog';
import { logger } from '~/utilities/logger/logger';

import type { AppStore } from './AppStore';
import { getStorageEngine } from './getStorageEngine';
import { getStore } from './getStore';
import { markStoreUnreadable, startLoadingStore } from './loadRegistry';
import { onStoreLoaded } from './onStoreLoaded';
import { REDUX_STORAGE_LOAD } from './storageActions';

async function load(store: AppStore): Promise<void> {
  startupLog.startTimespan('redux_loadStore');
  try {
    store.dispatch({ type: REDUX_STORAGE_LOAD, payload: await getStorageEngine().load() });
  } catch (error) {
    // The app must still open. It starts with default values and leaves the stored state unchanged.
    logger.error('The stored state could not be read', { error });
    markStoreUnreadable(store);
    store.dispatch({ type: REDUX_STORAGE_LOAD, payload: error, error: true });
  }
  startupLog.stopTimespan('redux_loadStore');
  onStoreLoaded(store);
}

/** Loads the stored state into a store. All calls share one load and its result. */
export const loadStore = (store: AppStore = getStore()): Promise<void> =>
  startLoadingStore(store, () => load(store));
