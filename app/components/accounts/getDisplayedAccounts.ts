import { ACCOUNT_TYPES } from './ACCOUNT_TYPES';

interface DisplayedAccount {
  applicable: boolean;
  customType: string;
  name: string;
  number?: string | null | undefined;
}

function getRank({ customType }: DisplayedAccount): number {
  const index = ACCOUNT_TYPES.findIndex(({ type }) => type === customType);
  return index < 0 ? ACCOUNT_TYPES.length : index;
}

// Ignores the locale, so the order is the same on every device.
const compare = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0);

/** Returns the accounts that the app supports, sorted by type, name and number. */
export const getDisplayedAccounts = <Account extends DisplayedAccount>(
  accounts: readonly Account[],
): Account[] =>
  accounts
    .filter(({ applicable }) => applicable)
    .sort(
      (a, b) =>
        getRank(a) - getRank(b) ||
        compare(a.name, b.name) ||
        compare(a.number ?? '', b.number ?? ''),
    );
