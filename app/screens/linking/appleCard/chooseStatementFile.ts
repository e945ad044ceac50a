import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { importAppleCardCsvFile } from '~/navigation/helpers/accounts/importAppleCardCsvFile';
import { showAlert } from '~/navigation/helpers/showAlert';
import { documentPicker } from '~/platform/documentPicker/documentPicker';
import { logger } from '~/utilities/logger/logger';

/** The MIME types that different operating systems use for CSV files. */
const CSV_TYPES = [
  'text/csv',
  'text/comma-separated-values',
  'application/csv',
  'application/vnd.ms-excel',
];

/** Lets the user choose a statement, and imports it. */
export async function chooseStatementFile(product: AppleProduct): Promise<void> {
  try {
    const [file] = (await documentPicker.pick({ types: CSV_TYPES })) ?? [];
    if (file) await importAppleCardCsvFile(file.uri, product);
  } catch (error) {
    logger.error('A statement could not be chosen', { error });
    void showAlert({ title: 'Error', message: 'That file could not be opened.' });
  }
}
