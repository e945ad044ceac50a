import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { logger } from '~/utilities/logger/logger';

import { logoutResets } from './registry';

/** Kept by features whose code this launch may not have run: then nothing is there to reset them. */
const ENTRIES_OF_FEATURES = ['lastVariants', 'spendingBreakdown'];

/** One store that fails must not keep the others' data for the next user. */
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
