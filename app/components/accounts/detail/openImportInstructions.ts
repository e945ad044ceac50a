import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/** Shows how to import the monthly statements of an Apple credit card or savings account. */
export const openImportInstructions = (product: AppleProduct): void =>
  void openModal(Route.AppModal_AppleCard, {
    mode: 'import-instructions',
    fromConnectAccount: false,
    product,
  });
