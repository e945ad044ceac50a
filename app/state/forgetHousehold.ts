import { endClientSession } from '~/graphql/createClientForSessionCacheKey';
import { localFiles } from '~/platform/localFiles/localFiles';
import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { resetStoresOnLogout } from './stores/resetStoresOnLogout';

/**
 * For a user who goes on with a household of their own: flows and filters start anew, as after a
 * logout, and a cleared cache then takes what the screens show with it.
 */
export function forgetHousehold(): void {
  resetStoresOnLogout();
  resetSessionAtoms();
  setLoadedTransactionRules([]);
  void localFiles.removeAll();
  endClientSession();
}
