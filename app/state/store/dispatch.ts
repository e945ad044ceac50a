import type { AppDispatch } from './AppStore';
import { getStoreIfCreated } from './storeSlot';

/** Dispatches an action. Before the store exists, only returns the action. */
export const dispatch = ((action: never, ...more: never[]): unknown => {
  const store = getStoreIfCreated();
  if (!store) return action;
  return (store.dispatch as (...args: unknown[]) => unknown)(action, ...more);
}) as AppDispatch;
