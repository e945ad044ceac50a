/*
 * Renders the available filters as rows, leaving out those that are marked as hidden when the list
 * belongs to a single category.
 */
import { ContentRow, SectionHeader } from '~/component-library';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';
import type { FilterOption } from './useFilterOptions';

interface Props {
  formArea: FormArea;
  filterOptions: readonly FilterOption[];
  hideSectionHeader: boolean;
}

export function FilterOptions({ formArea, filterOptions, hideSectionHeader }: Props) {
  // Filtering comes before mapping so that the last visible row is the one without a border. With
  // three options of which the last is hidden, that is the row at index 1.
  const shown = filterOptions.filter(
    ({ hideForCategoryFilterSort }) => !hideForCategoryFilterSort || formArea !== 'categoryScreen',
  );
  return (
    <>
      {!hideSectionHeader && <SectionHeader label="Filter by" />}
      {shown.map(({ hideForCategoryFilterSort: _, ...option }, index) => (
        <ContentRow
          key={`filter-option-${index}`}
          border={index < shown.length - 1}
          accessibilityLabel={`${option.description}: ${option.label}`}
          {...option}
        />
      ))}
    </>
  );
}
