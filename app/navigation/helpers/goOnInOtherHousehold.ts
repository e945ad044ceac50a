import { clearCache } from '~/state/clearCache';
import { forgetHousehold } from '~/state/forgetHousehold';
import { returnToHome } from './returnToHome';

/**
 * Returns to home with an empty cache after the user's household has changed. A household is one
 * user, or an owner and a partner who share their money. Open screens, filters and flows still
 * refer to the former one.
 */
export async function goOnInOtherHousehold(): Promise<void> {
  forgetHousehold();
  await returnToHome();
  clearCache();
}
