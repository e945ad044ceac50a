/*
 * Passes `configureStore` to the store slot as the way to create the store.
 */
import type { AppStore } from './AppStore';
import { configureStore } from './configureStore';
import { getOrCreateStore } from './storeSlot';

export const getStore = (): AppStore => getOrCreateStore(configureStore);
