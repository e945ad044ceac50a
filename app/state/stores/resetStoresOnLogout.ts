import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { logger } from '~/utilities/logger/logger';

import { logoutResets } from './registry';

/**
 * Stored entries that a logout deletes directly. If a feature's code has not loaded since the app
 * started, no store exists that could reset its entry.
 */
const ENTRIES_OF_FEATURES = ['lastVariants', 'spendingBreakdown'];

/**
 * Resets the small stores that `createStore` creates for single features. If one reset fails, the
 * others must still delete the user's data.
 */
export function resetStoresOnLogout(): void {
  const report = (id: string, error: unknown): void =>
    logger.error('A small store could not be reset', { id, error });
  for (const [id, reset] of logoutResets) {
    try {
      reset();
    } catch (error) {
      report(id, error);
    }
  }
  for (const id of ENTRIES_OF_FEATURES) {
    if (logoutResets.has(id)) continue;
    keyValueStorage.removeItem(id).catch((error: unknown) => report(id, error));
  }
}
