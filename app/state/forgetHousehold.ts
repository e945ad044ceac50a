import { endClientSession } from '~/graphql/createClientForSessionCacheKey';
import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { resetStoresOnLogout } from './stores/resetStoresOnLogout';

/**
 * For a user who goes on with a household of their own: flows and filters start anew, as after a
 * logout, and a cleared cache then takes what the screens show with it.
 */
export function forgetHousehold(): void {
  resetStoresOnLogout();
  resetSessionAtoms();
  endClientSession();
}
