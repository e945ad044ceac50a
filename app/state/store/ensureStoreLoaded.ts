/*
 * Resolves with the given store once its stored state is loaded, and logs a warning only for the
 * first call that finds it unloaded.
 */
import { logger } from '~/utilities/logger/logger';

import type { AppStore } from './AppStore';
import { isStoreLoaded } from './loadRegistry';
import { loadStore } from './loadStore';

let hasWarned = false;

export async function ensureStoreLoaded(store: AppStore): Promise<AppStore> {
  if (isStoreLoaded(store)) return store;
  if (!hasWarned) logger.warn('ensureStoreLoaded called before store was loaded');
  hasWarned = true;
  await loadStore(store);
  return store;
}
