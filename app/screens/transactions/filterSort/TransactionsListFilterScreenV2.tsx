/*
 * Joins the two parts of the filter tab: the rows that each open a screen for one filter, and the
 * "Show only" options. Both are built from the same editing state, which belongs to the given form
 * area.
 */
import { Box, ScrollBoxIfNeeded } from '~/component-library';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';
import { FilterOptions } from './FilterOptions';
import { getShowOnlyOptions } from './getShowOnlyOptions';
import { ShowOnlyOptions } from './ShowOnlyOptions';
import { useFilterOptions } from './useFilterOptions';
import { useTransactionsListFilterScreen } from './useTransactionsListFilterScreen';

interface Props {
  formArea: FormArea;
  /**
   * Undefined counts as true, so a caller has to pass false to leave the option out. The same
   * holds for the next flag.
   */
  showIgnoredFilter?: boolean | undefined;
  showTaxDeductibleFilter?: boolean | undefined;
}

/** The filter tab of the modal that filters and sorts a list of transactions. */
export function TransactionsListFilterScreenV2({
  formArea,
  showIgnoredFilter = true,
  showTaxDeductibleFilter = true,
}: Props) {
  const editing = useTransactionsListFilterScreen(formArea);
  const filterOptions = useFilterOptions(editing);
  const showOnlyOptions = getShowOnlyOptions({
    ...editing,
    showIgnoredFilter,
    showTaxDeductibleFilter,
  });
  // Without "Show only" options the filters are the sole section, so the "Filter by" header is
  // hidden as well.
  const isAlone = showOnlyOptions.length === 0;
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBoxIfNeeded>
        <FilterOptions
          formArea={formArea}
          filterOptions={filterOptions}
          hideSectionHeader={isAlone}
        />
        {!isAlone && <ShowOnlyOptions showOnlyOptions={showOnlyOptions} />}
      </ScrollBoxIfNeeded>
    </Box>
  );
}
