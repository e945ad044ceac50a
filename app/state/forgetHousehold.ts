import { endClientSession } from '~/graphql/createClientForSessionCacheKey';
import { localFiles } from '~/platform/localFiles/localFiles';
import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { resetStoresOnLogout } from './stores/resetStoresOnLogout';

/**
 * Deletes a household's data from the app when the user continues with their own household. Flows
 * and filters start over, as after a logout. Once the cache is cleared, the screens also drop their
 * data.
 */
export function forgetHousehold(): void {
  resetStoresOnLogout();
  resetSessionAtoms();
  setLoadedTransactionRules([]);
  void localFiles.removeAll();
  endClientSession();
}
