import { getTallyAccountType } from './customTypeToLabel';

export const allowedFLAAccountTypes = ['checking', 'credit', 'investment', 'peerToPeer'];
export const alwaysVisibleAccountTypes = ['checking', 'credit'];

export interface LinkedAccount {
  institution: { id: string; name: string };
  account: { customType?: string | null };
}

export interface AccountTypeGroup<Entry> {
  type: string;
  required: boolean;
  alwaysVisible: boolean;
  accounts: Entry[];
}

/**
 * Returns one group for each of `customTypes`, in their order, and a last group for all other
 * accounts.
 */
export function groupAccountsByCustomType<Entry extends LinkedAccount>(
  accounts: readonly Entry[],
  customTypes: readonly string[],
): AccountTypeGroup<Entry>[] {
  const typeOf = ({ account }: Entry) =>
    customTypes.find((type) => type === account.customType) ?? 'other';
  return [...customTypes, 'other'].map((type) => ({
    type,
    required: type === 'checking',
    alwaysVisible: alwaysVisibleAccountTypes.includes(type),
    accounts: accounts.filter((entry) => typeOf(entry) === type),
  }));
}

/**
 * Counts the accounts of each type at each institution. If the user linked an institution more than
 * once, all its accounts are counted together.
 */
export function tallyAccounts(accounts: readonly LinkedAccount[]) {
  const tally = new Map<string, { name: string; type: string; count: number }>();
  for (const { institution, account } of accounts) {
    const type = account.customType ?? 'unknown';
    const key = `${institution.id} ${type}`;
    tally.set(key, { name: institution.name, type, count: (tally.get(key)?.count ?? 0) + 1 });
  }
  return [...tally].map(([key, { name, type, count }]) => ({
    key,
    name,
    text: `${count} ${getTallyAccountType(count, type).toLowerCase()}`,
  }));
}
