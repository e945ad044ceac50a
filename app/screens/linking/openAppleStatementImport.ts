import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Opens the import of statements. In onboarding, users only create the account and import
 * statements later.
 */
export const openAppleStatementImport = (
  product: AppleProduct,
  onSuccess: ConnectAccountOptions['onSuccess'],
): Promise<void> =>
  openModal(
    Route.AppModal_AppleCard,
    getState_UNSAFE()?.onboarding.isOnboarding
      ? { mode: 'connect', onSuccess, product }
      : { mode: 'import-instructions', fromConnectAccount: true, product },
  );
