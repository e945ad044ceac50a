/*
 * Compares a list's old and new filters and sends up to two analytics events, one for the sort
 * order and one for the filters. The sort order is split off first, so a change of it alone never
 * reports the filters. The filter event carries only the names of the filters in use, not their
 * values.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { equalByValue } from '~/utilities/values/equalByValue';
import type { ListType } from './determineListType';
import { SortOptionValue } from './SortOptionValue';
import type { TransactionListFilters } from './TransactionListFilters';

interface List {
  listType: ListType;
  listName: string;
}

type Filters = Omit<TransactionListFilters, 'sort'>;

/**
 * The `Record` type makes the compiler demand a name here for each new sort option.
 */
const SORT_NAMES: Record<SortOptionValue, string> = {
  [SortOptionValue.MOST_RECENT]: 'Newest',
  [SortOptionValue.LEAST_RECENT]: 'Oldest',
  [SortOptionValue.HIGH_TO_LOW]: 'Highest',
  [SortOptionValue.LOW_TO_HIGH]: 'Lowest',
};

export const trackTransactionListSorted = ({
  listType,
  listName,
  sortSelection,
}: List & { sortSelection: SortOptionValue }): void =>
  trackEvent('Transaction List Sorted', {
    listType,
    listName,
    sortSelection: SORT_NAMES[sortSelection],
  });

/**
 * Each key is the name that analytics receives, and its value says whether that filter is in use.
 * Account ids plus the meta category `ignored` give `['financial accounts', 'ignored']`. The
 * search text and the tags have no name here.
 */
const nameFilters = (filters: Filters): string[] =>
  Object.entries({
    'financial accounts': filters.accountIds.length > 0,
    categories: filters.categoryIds.length > 0,
    dates: Boolean(filters.datesFilter || filters.dates.to || filters.dates.from),
    'transaction types': filters.transactionType !== 'allTransactionTypes',
    amount: !filters.amount.allAmounts,
    ignored: filters.metaCategory === 'ignored',
    'tax deductible': filters.metaCategory === 'taxDeductible',
  })
    .filter(([, isApplied]) => isApplied)
    .map(([name]) => name);

export function trackTransactionListFiltered({
  listType,
  listName,
  filters,
}: List & { filters: Filters }): void {
  const filtersToApply = nameFilters(filters);
  // Removing the last named filter leaves an empty list, so that change sends no event.
  if (!filtersToApply.length) return;
  trackEvent('Transaction List Filtered', { listType, listName, filtersToApply });
}

interface Update extends List {
  currentFiltersAndSort: TransactionListFilters;
  filtersAndSortToApply: TransactionListFilters;
}

/** Reports a list's new filters and sort order to analytics if the user has changed them. */
export function trackTransactionListSortFilteredUpdated({
  currentFiltersAndSort,
  filtersAndSortToApply,
  ...list
}: Update): void {
  if (!list.listName) return;
  const { sort: oldSort, ...oldFilters } = currentFiltersAndSort;
  const { sort: sortSelection, ...filters } = filtersAndSortToApply;
  if (oldSort !== sortSelection) trackTransactionListSorted({ ...list, sortSelection });
  // Compares by value, because the arrays and objects inside the filters can be new ones with the
  // same content.
  if (!equalByValue(oldFilters, filters)) {
    trackTransactionListFiltered({ ...list, filters });
  }
}
