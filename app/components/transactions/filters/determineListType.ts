/*
 * Classifies a transaction list for analytics. The area decides first: in `transactionDetails` the
 * screen name is ignored. Elsewhere, a name in the set, such as "spent", gives "meta-category",
 * and a name outside it gives "category".
 */
import type { FormArea } from './TransactionListFilters';

const META_CATEGORIES = new Set([
  'all',
  'billsAndUtilities',
  'billsAndUtilitiesSubscriptions',
  'earned',
  'ignored',
  'possibleEarnings',
  'spent',
  'spentExcludeBillsAndUtilities',
  'subscriptions',
  'taxDeductible',
]);

export type ListType = 'masterList' | 'meta-category' | 'category' | 'csv';

interface Options {
  formArea: FormArea;
  screenName?: string | undefined;
}

/** Returns the name of a transaction list in analytics events. */
export function determineListType({ formArea, screenName = '' }: Options): ListType {
  if (formArea === 'transactionDetails') return 'masterList';
  return META_CATEGORIES.has(screenName) ? 'meta-category' : 'category';
}
