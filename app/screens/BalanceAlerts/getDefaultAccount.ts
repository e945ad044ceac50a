import { BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES } from '~/models/accounts/BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES';

interface Account {
  enabled: boolean;
  customType?: string | null | undefined;
}

/** The first enabled account of the first kind that has one. */
export function getDefaultAccount<Item extends Account>(
  accounts: readonly Item[],
): Item | undefined {
  for (const type of BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES) {
    const account = accounts.find(({ enabled, customType }) => enabled && customType === type);
    if (account) return account;
  }
  return undefined;
}
