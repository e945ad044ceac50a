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
    // The app must open all the same: it starts with defaults and leaves the file alone.
    logger.error('The stored state could not be read', { error });
    markStoreUnreadable(store);
    store.dispatch({ type: REDUX_STORAGE_LOAD, payload: error, error: true });
  }
  startupLog.stopTimespan('redux_loadStore');
  onStoreLoaded(store);
}

/** Brings the stored state into a store, once; every call gets the same load's outcome. */
export const loadStore = (store: AppStore = getStore()): Promise<void> =>
  startLoadingStore(store, () => load(store));
