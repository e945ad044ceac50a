import type { ListType } from '~/components/transactions/filters/determineListType';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';

/** What the modal is opened with. */
export interface FilterSortParams {
  /** Opens on the order unless this says "filter". */
  mode?: string | undefined;
  formArea: FormArea;
  showIgnoredFilter?: boolean | undefined;
  showTaxDeductibleFilter?: boolean | undefined;
  /** The list's name for analytics. Without one nothing is reported. */
  screenName?: string | undefined;
  listType?: ListType | undefined;
}

export interface FilterSortRoute {
  params: FilterSortParams;
}
