import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/** New users first make the account; the statements come later. */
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
