import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/** Shows how to import a monthly statement. */
export const openImportInstructions = (product: AppleProduct): void =>
  void openModal(Route.AppModal_AppleCard, {
    mode: 'import-instructions',
    fromConnectAccount: false,
    product,
  });
