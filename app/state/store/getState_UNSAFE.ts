import type { AppStore } from './AppStore';
import type { RootState } from './RootState';
import { getShadow } from './stateShadow';
import { getStoreIfCreated } from './storeSlot';

/**
 * Returns the current state without a subscription, or undefined before the store exists. While a
 * reducer handles an action, returns the state before that action.
 */
export function getState_UNSAFE(store: AppStore | undefined = getStoreIfCreated()) {
  if (!store) return undefined;
  try {
    return store.getState();
  } catch {
    return getShadow(store) as RootState | undefined;
  }
}
