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

// Not by locale: the order must be the same on every device.
const compare = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0);

/** The accounts that the app can use, by type, name and number. */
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
