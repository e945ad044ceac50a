import { useMemo } from 'react';
import { isAmountsFilterApplied } from './isFilteredView';
import type { FormArea, TransactionListFilters } from './TransactionListFilters';

interface Options {
  appliedFilterSort: TransactionListFilters;
  formArea: FormArea;
  showIgnoredFilter?: boolean | undefined;
  showTaxDeductibleFilter?: boolean | undefined;
  useDateFilterInCount?: boolean | undefined;
}

/**
 * Returns how many types of filters are applied to a list. The sort order and the search text do
 * not count.
 */
export function getAppliedFilterCount({
  appliedFilterSort: filters,
  formArea,
  showIgnoredFilter = true,
  showTaxDeductibleFilter = true,
  useDateFilterInCount = true,
}: Options): number {
  const isTab = formArea === 'transactionDetails';
  return [
    // On a category's screen, the category itself does not count as a filter.
    isTab && filters.categoryIds.length > 0,
    filters.accountIds.length > 0,
    useDateFilterInCount && Boolean(filters.dates.from || filters.dates.to),
    isAmountsFilterApplied(filters),
    filters.transactionType !== 'allTransactionTypes',
    Boolean(filters.metaCategory) && (isTab || showIgnoredFilter || showTaxDeductibleFilter),
    filters.transactionTagIds.length > 0,
  ].filter(Boolean).length;
}

export function useAppliedFilterCount({
  appliedFilterSort,
  formArea,
  showIgnoredFilter,
  showTaxDeductibleFilter,
  useDateFilterInCount,
}: Options): number {
  return useMemo(
    () =>
      getAppliedFilterCount({
        appliedFilterSort,
        formArea,
        showIgnoredFilter,
        showTaxDeductibleFilter,
        useDateFilterInCount,
      }),
    [appliedFilterSort, formArea, showIgnoredFilter, showTaxDeductibleFilter, useDateFilterInCount],
  );
}
