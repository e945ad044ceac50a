/*
 * Starts the state copy that `getState_UNSAFE` uses while a reducer runs.
 */
import type { AppStore } from './AppStore';
import { initStoreForGetState_UNSAFE } from './stateShadow';

export const onStoreCreated = (store: AppStore): void => initStoreForGetState_UNSAFE(store);
