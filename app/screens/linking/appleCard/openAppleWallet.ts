import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { chooseStatementFile } from './chooseStatementFile';

/**
 * Lets the user choose another statement. The wallet app does not run on Android or in a browser.
 * So the user chooses a file that was exported on another phone.
 */
export const openAppleWallet = (product: AppleProduct): Promise<void> =>
  chooseStatementFile(product);
