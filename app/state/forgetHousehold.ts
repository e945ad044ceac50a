import { endClientSession } from '~/graphql/createClientForSessionCacheKey';
import { localFiles } from '~/platform/localFiles/localFiles';
import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { resetStoresOnLogout } from './stores/resetStoresOnLogout';

/**
 * Deletes the data of the user's former household from the app. Call `clearCache` afterwards,
 * because open screens still show that data.
 */
export function forgetHousehold(): void {
  resetStoresOnLogout();
  resetSessionAtoms();
  setLoadedTransactionRules([]);
  void localFiles.removeAll();
  endClientSession();
}
