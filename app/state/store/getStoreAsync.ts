import type { AppStore } from './AppStore';
import { ensureStoreLoaded } from './ensureStoreLoaded';
import { getStore } from './getStore';

/** For code that needs what outlives a launch, such as the session id. */
export const getStoreAsync = (): Promise<AppStore> => ensureStoreLoaded(getStore());
