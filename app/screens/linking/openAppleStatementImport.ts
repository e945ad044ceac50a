import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Opens the screens for importing the statements of an Apple account. During onboarding, the user
 * only creates the account, and imports statements later.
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
