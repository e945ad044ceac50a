import { endClientSession } from '~/graphql/createClientForSessionCacheKey';
import { localFiles } from '~/platform/localFiles/localFiles';
import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { resetStoresOnLogout } from './stores/resetStoresOnLogout';

/**
 * Deletes the former household's data from the app after the user's household has changed. Flows
 * and filters start over, as after a logout. The screens keep their data until the caller clears
 * the cache.
 */
export function forgetHousehold(): void {
  resetStoresOnLogout();
  resetSessionAtoms();
  setLoadedTransactionRules([]);
  void localFiles.removeAll();
  endClientSession();
}
