import { clearCache } from '~/state/clearCache';
import { forgetHousehold } from '~/state/forgetHousehold';
import { returnToHome } from './returnToHome';

/** Every screen still holds the money of the former one, and filters and flows name it. */
export async function goOnInOtherHousehold(): Promise<void> {
  forgetHousehold();
  await returnToHome();
  clearCache();
}
