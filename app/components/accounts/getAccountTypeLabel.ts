import { ACCOUNT_CUSTOM_TYPE_LABELS } from '~/models/accounts/accountCustomTypes';

const LABELS: Readonly<Record<string, string>> = {
  ...ACCOUNT_CUSTOM_TYPE_LABELS,
  unknown: 'Account',
};

/** Returns the name of an account type. An unknown type is called "Account". */
export const getAccountTypeLabel = (customType: string): string => LABELS[customType] ?? 'Account';
