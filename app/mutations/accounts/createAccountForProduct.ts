import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { createAppleAccount } from './createAppleAccount';
import { createAppleCardAccount } from './createAppleCardAccount';

/** The account that takes a product's statements: the same one however often it is asked for. */
export async function createAccountForProduct(product: AppleProduct) {
  if (product === 'appleSavings') {
    const { data } = await createAppleAccount({ appleAccountType: product });
    return data?.createAppleAccount?.account;
  }
  const { data } = await createAppleCardAccount();
  return data?.createAppleCardAccount?.account;
}
