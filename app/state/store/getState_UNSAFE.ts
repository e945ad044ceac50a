import type { AppStore } from './AppStore';
import type { RootState } from './RootState';
import { getShadow } from './stateShadow';
import { getStoreIfCreated } from './storeSlot';

/**
 * The current state without a subscription, or nothing before the store exists. The store can't be
 * read while a reducer runs; the state before that action is answered then.
 */
export function getState_UNSAFE(store: AppStore | undefined = getStoreIfCreated()) {
  if (!store) return undefined;
  try {
    return store.getState();
  } catch {
    return getShadow(store) as RootState | undefined;
  }
}
