import type { ListType } from '~/components/transactions/filters/determineListType';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';

export interface FilterSortParams {
  /** The tab that opens first: "filter" for the filters, any other value for the sort order. */
  mode?: string | undefined;
  formArea: FormArea;
  showIgnoredFilter?: boolean | undefined;
  showTaxDeductibleFilter?: boolean | undefined;
  /** The list's name for analytics. If it is missing, changes to the filters are not reported. */
  screenName?: string | undefined;
  listType?: ListType | undefined;
}

export interface FilterSortRoute {
  params: FilterSortParams;
}
