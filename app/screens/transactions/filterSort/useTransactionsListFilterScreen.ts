/*
 * Adds display text and selection flags to the filters and setters of
 * `useTransactionsListFilterSort`. The labels are computed again on each render from the current
 * filters, so they follow an edit at once.
 */
import type {
  FormArea,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import { getAmountDescriptor } from './getAmountDescriptor';
import { getDatesDescriptor } from './getDatesDescriptor';
import { TRANSACTION_TYPE_FILTER_LABELS } from './getTransactionTypeFilterOptions';
import { useTransactionsListFilterSort } from './useTransactionsListFilterSort';

type Labelled =
  'accountIds' | 'categoryIds' | 'transactionTagIds' | 'amount' | 'dates' | 'transactionType';

/**
 * An empty selection reads 'All' rather than '0 Selected'; three ids read '3 Selected'.
 */
const countSelected = ({ length }: readonly string[]): string =>
  length ? `${length} Selected` : 'All';

function writeFilter(filters: TransactionListFilters, field: Labelled): string {
  switch (field) {
    case 'amount':
      return getAmountDescriptor(filters.amount);
    // An unset filter gives 'All' here, before `getDatesDescriptor` could fall back to its
    // 'all-dates' label.
    case 'dates':
      return filters.datesFilter ? getDatesDescriptor(filters.datesFilter, filters.dates) : 'All';
    case 'transactionType':
      return TRANSACTION_TYPE_FILTER_LABELS[filters.transactionType];
    // Only the three id lists remain here. A new `Labelled` field that is not a list of strings
    // fails to compile until it gets its own case.
    default:
      return countSelected(filters[field]);
  }
}

/**
 * Returns the filters that the user is editing. The `labels` show their values as text, such as
 * "All".
 */
export function useTransactionsListFilterScreen(formArea: FormArea = 'transactionDetails') {
  const editing = useTransactionsListFilterSort(formArea);
  const filters = editing.transactionsListFilterSort;
  const getFilterLabel = (field: Labelled) => writeFilter(filters, field);
  return {
    ...editing,
    filters,
    getDatesDescriptor,
    getFilterLabel,
    labels: {
      accounts: getFilterLabel('accountIds'),
      category: getFilterLabel('categoryIds'),
      dates: getFilterLabel('dates'),
      transactionType: getFilterLabel('transactionType'),
      amounts: getFilterLabel('amount'),
      transactionTags: getFilterLabel('transactionTagIds'),
    },
    isIgnoredSelected: filters.metaCategory === 'ignored',
    isTaxDeductibleSelected: filters.metaCategory === 'taxDeductible',
  };
}
