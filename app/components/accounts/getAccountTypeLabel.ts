import { ACCOUNT_CUSTOM_TYPE_LABELS } from '~/models/accounts/accountCustomTypes';

const LABELS: Readonly<Record<string, string>> = {
  ...ACCOUNT_CUSTOM_TYPE_LABELS,
  unknown: 'Account',
};

/** An account's type in words that also stand alone, as in "Remove Account". */
export const getAccountTypeLabel = (customType: string): string => LABELS[customType] ?? 'Account';
