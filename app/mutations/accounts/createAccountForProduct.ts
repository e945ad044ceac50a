import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { createAppleAccount } from './createAppleAccount';
import { createAppleCardAccount } from './createAppleCardAccount';

/** Returns the account for the statements of an Apple product, and creates it on the first call. */
export async function createAccountForProduct(product: AppleProduct) {
  if (product === 'appleSavings') {
    const { data } = await createAppleAccount({ appleAccountType: product });
    return data?.createAppleAccount?.account;
  }
  const { data } = await createAppleCardAccount();
  return data?.createAppleCardAccount?.account;
}
