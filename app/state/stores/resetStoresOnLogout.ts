import { logger } from '~/utilities/logger/logger';

import { logoutResets } from './registry';

/** One store that fails must not keep the others' data for the next user. */
export function resetStoresOnLogout(): void {
  for (const [id, reset] of logoutResets) {
    try {
      reset();
    } catch (error) {
      logger.error('A small store could not be reset', { id, error });
    }
  }
}
