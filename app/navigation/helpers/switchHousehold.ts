import { clearCache } from '~/state/clearCache';
import { forgetHousehold } from '~/state/forgetHousehold';
import { returnToHome } from './returnToHome';

/**
 * Returns to home with an empty cache after the user's household has changed. Otherwise, open
 * screens, filters and flows would still refer to the former household. A household is one user, or
 * an owner and a partner who share their money.
 */
export async function switchHousehold(): Promise<void> {
  forgetHousehold();
  await returnToHome();
  clearCache();
}
