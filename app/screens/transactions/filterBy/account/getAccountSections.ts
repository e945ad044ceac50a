/*
 * Turns a flat list of accounts into one section for each distinct type, ordered by weight, with
 * the Select All section in front.
 */
import { capitalize } from '~/utilities/text/capitalize';
import { SELECT_ALL_SECTION, type SelectionSection } from '../SelectionList';

const KNOWN: Record<string, { title: string; weight: number }> = {
  checking: { title: 'Checking', weight: 0 },
  saving: { title: 'Savings', weight: 1 },
  credit: { title: 'Credit', weight: 3 },
  unknown: { title: 'Other', weight: 9 },
};

/**
 * A type without an entry, such as `mortgage`, gets the title "Mortgage" and the weight 4, which
 * puts it after Credit (3) and before Other (9).
 */
const describe = (type: string) =>
  KNOWN[type] ?? {
    title: capitalize(type.toLowerCase()),
    weight: 4,
  };

/**
 * Groups accounts by type. Checking accounts come first, and accounts of the type `unknown` last.
 */
export function getAccountSections<Item extends { id: string; customType: string }>(
  accounts: readonly Item[],
): SelectionSection<Item>[] {
  const types = [...new Set(accounts.map(({ customType }) => customType))];
  // The sort is stable, so types of equal weight keep the order in which they first appear in
  // `accounts`.
  const groups = types
    .map((key) => ({
      key,
      ...describe(key),
      data: accounts.filter(({ customType }) => customType === key),
    }))
    .sort((a, b) => a.weight - b.weight);
  return [SELECT_ALL_SECTION, ...groups];
}
