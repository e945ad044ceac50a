import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { SelectBankOptions } from './SelectBankOptions';

/** Closes the modal in which the bank picker stands. */
export const closePicker = (
  presentationMode: SelectBankOptions['presentationMode'],
): Promise<void> =>
  closeAppModal(
    presentationMode === 'sheet' ? Route.AppModal_SelectBankSheet : Route.AppModal_ConnectAccount,
  );
