import type { AppStore } from './AppStore';
import { ensureStoreLoaded } from './ensureStoreLoaded';
import { getStore } from './getStore';

/**
 * Returns the store once the stored state has been loaded. For code that needs stored values, such
 * as the session id.
 */
export const getStoreAsync = (): Promise<AppStore> => ensureStoreLoaded(getStore());
