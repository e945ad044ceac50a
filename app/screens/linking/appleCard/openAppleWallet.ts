import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { chooseStatementFile } from './chooseStatementFile';

/**
 * For another statement. The wallet app itself runs neither on Android nor in a browser, so the
 * user chooses among the files that were exported on the other phone.
 */
export const openAppleWallet = (product: AppleProduct): Promise<void> =>
  chooseStatementFile(product);
