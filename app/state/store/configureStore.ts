/*
 * Builds the Redux store and measures how long that takes. onStoreCreated runs after the
 * measurement has stopped but before the caller gets the store, so its work is not part of the
 * timespan.
 */
import { configureStore as configureToolkitStore } from '@reduxjs/toolkit';
import { startupLog } from '~/startup/startupLog';

import type { AppStore } from './AppStore';
import { getMiddleware } from './getMiddleware';
import { getRootReducer } from './getRootReducer';
import { onStoreCreated } from './onStoreCreated';

export function configureStore(): AppStore {
  startupLog.startTimespan('redux_configureStore');
  const store: AppStore = configureToolkitStore({
    reducer: getRootReducer(),
    middleware: getMiddleware,
    // Only in development, because browser extensions can read what the developer tools show.
    devTools: __DEV__,
  });
  startupLog.stopTimespan('redux_configureStore');
  onStoreCreated(store);
  return store;
}
