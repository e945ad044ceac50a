import { BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES } from '~/models/accounts/BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES';

/** The first of those that can have an alert, of the first kind that there is. */
export function getDefaultAccount<Item extends { customType?: string | null | undefined }>(
  accounts: readonly Item[],
): Item | undefined {
  for (const type of BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES) {
    const account = accounts.find(({ customType }) => customType === type);
    if (account) return account;
  }
  return undefined;
}
