import { clearCache } from '~/state/clearCache';
import { forgetHousehold } from '~/state/forgetHousehold';
import { returnToHome } from './returnToHome';

/**
 * Returns to home and clears the cache, because open screens would still show the data of the
 * user's former household.
 */
export async function switchHousehold(): Promise<void> {
  forgetHousehold();
  await returnToHome();
  clearCache();
}
