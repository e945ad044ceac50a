import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { chooseStatementFile } from './chooseStatementFile';

/**
 * Opens the file picker, because the wallet app does not run on Android or in a browser. The user
 * chooses a statement that was exported on another phone.
 */
export const openAppleWallet = (product: AppleProduct): Promise<void> =>
  chooseStatementFile(product);
