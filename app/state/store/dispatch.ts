import type { AppDispatch } from './AppStore';
import { getStoreIfCreated } from './storeSlot';

/** Before the store exists an action changes nothing and comes back as it is. */
export const dispatch = ((action: never, ...more: never[]): unknown => {
  const store = getStoreIfCreated();
  if (!store) return action;
  return (store.dispatch as (...args: unknown[]) => unknown)(action, ...more);
}) as AppDispatch;
