/*
 * Decides from the filters alone whether a list is narrowed down, with one predicate per kind of
 * filter and `isFilteredView` joining them. The search text, the tags and the sort order have no
 * part in the result.
 */
import { getIsMonthEligible } from './getIsMonthEligible';
import type { TransactionListFilters } from './TransactionListFilters';

type Predicate = (filters: TransactionListFilters) => boolean;

export const isAmountsFilterApplied: Predicate = ({ amount }) =>
  Boolean(amount.gteAmount || amount.ltAmount || amount.eqAmount);

export const isNonStandardDatesFilterApplied: Predicate = ({ dates, datesFilter }) => {
  if (!datesFilter && !dates.from && !dates.to) return false;
  if (datesFilter === 'this-month' || datesFilter === 'last-month') return false;
  // From 2026-02-01 to 2026-02-28 is a whole month and gives false, but an end of 2026-02-27 gives
  // true. So does a range with only one end.
  return !getIsMonthEligible(dates);
};

export const isAccountsFilterApplied: Predicate = ({ accountIds }) => accountIds.length > 0;

/**
 * Categories alone do not count. Both fields must be set.
 */
export const isMetaCategoryFilterApplied: Predicate = ({ categoryIds, metaCategory }) =>
  categoryIds.length > 0 && Boolean(metaCategory);

export const isTransactionTypeFilterApplied: Predicate = ({ transactionType }) =>
  transactionType !== 'allTransactionTypes';

/**
 * Returns whether filters apply on a category's screen. A whole month does not count as a filter,
 * because the screen always shows some month.
 */
export const isFilteredView: Predicate = (filters) =>
  isAmountsFilterApplied(filters) ||
  isNonStandardDatesFilterApplied(filters) ||
  isAccountsFilterApplied(filters) ||
  isMetaCategoryFilterApplied(filters) ||
  isTransactionTypeFilterApplied(filters);
