import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { closeAppModal } from '../closeAppModal';
import { openModal } from '../openModal';
import { Route } from '../Route';

/** Opens the import of a credit card or savings statement that the user chose in another app. */
export async function importAppleCardCsvFile(
  fileUri: string,
  product: AppleProduct,
): Promise<void> {
  await closeAppModal(Route.AppModal_AppleCard);
  await closeAppModal(Route.AppModal_ConnectAccount);
  await openModal(Route.AppModal_AppleCard, { mode: 'import', fileUri, product });
}
