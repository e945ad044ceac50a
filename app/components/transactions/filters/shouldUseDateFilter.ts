import { getIsMonthEligible } from './getIsMonthEligible';
import type { FormArea, TransactionListFilters } from './TransactionListFilters';

interface Options {
  appliedFilterSort: TransactionListFilters;
  formArea: FormArea;
}

/** The screens of a category always show some month, which nobody takes for a filter. */
export function shouldUseDateFilter({ appliedFilterSort, formArea }: Options): boolean {
  if (formArea === 'transactionDetails') return true;
  const { dates, datesFilter } = appliedFilterSort;
  if (datesFilter === 'this-month' || datesFilter === 'last-month') return false;
  return !getIsMonthEligible(dates);
}
