import { getIsMonthEligible } from './getIsMonthEligible';
import type { FormArea, TransactionListFilters } from './TransactionListFilters';

interface Options {
  appliedFilterSort: TransactionListFilters;
  formArea: FormArea;
}

/**
 * Returns whether the dates count as a filter. A whole month counts only in the transactions tab
 * (`transactionDetails`), because a category's screen always shows some month.
 */
export function shouldUseDateFilter({ appliedFilterSort, formArea }: Options): boolean {
  if (formArea === 'transactionDetails') return true;
  const { dates, datesFilter } = appliedFilterSort;
  if (datesFilter === 'this-month' || datesFilter === 'last-month') return false;
  return !getIsMonthEligible(dates);
}
