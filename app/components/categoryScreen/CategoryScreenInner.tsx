/*
 * Arranges a header, a paginated transaction list, a chip for the applied filters and a total
 * below them. The filters drive most of this: together with the subject they become the variables
 * of the list, and they decide whether the header starts with the history chart or the filter
 * card. The count and the total are not computed here but come from the caller.
 */
import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { AppliedFiltersChip } from '~/components/transactions/filters/AppliedFiltersChip';
import { getMonthOfDates } from '~/components/transactions/filters/getDatesOfPeriod';
import { isFilteredView } from '~/components/transactions/filters/isFilteredView';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { CategoryTransactionsTotalComponent } from './CategoryTransactionsTotalComponent';
import { HistoryChart, type HistoryChartProps } from './chart/HistoryChart';
import { FilterCard } from './filterCard/FilterCard';
import { FilteredTransactionListPaginatedQuery } from './list/FilteredTransactionListPaginatedQuery';
import type { TransactionMetaCategory } from './list/TransactionCategoryTransactionList.generated';
import { TransactionsHeading } from './list/TransactionsHeading';
import {
  type ListSubject,
  useTransactionFilterListVariables,
} from './list/useTransactionFilterListVariables';

interface Props {
  filters: TransactionListFilters;
  subject: ListSubject;
  /** What the screen itself is about, where that is a group of categories. */
  ownMetaCategory?: TransactionMetaCategory | undefined;
  /**
   * Leaves out `month`, because it is derived from the filters below.
   */
  chart: Omit<HistoryChartProps, 'month'>;
  /** Null while those for other filters are all that is known. */
  figures: { count: number; total: number } | null;
  budgetCard?: ReactNode;
  refundBanner?: ReactNode;
  isIgnoredCategory?: boolean | undefined;
  /**
   * This prop and `onRefresh` reach the list through the rest props. So does any prop added here
   * that the component does not take out by name.
   */
  readOnly?: boolean | undefined;
  onRefresh: () => void;
}

/** The body of the screens of a category, a group of categories, a tag and a merchant. */
export function CategoryScreenInner({
  filters,
  subject,
  ownMetaCategory,
  chart,
  figures,
  budgetCard,
  refundBanner,
  isIgnoredCategory = false,
  ...list
}: Props) {
  const variables = useTransactionFilterListVariables(subject, filters);
  // The chart shows whole months, so it would contradict a narrowed total.
  const isNarrowed = isFilteredView(filters) || filters.metaCategory !== ownMetaCategory;
  // Without a month, the filter card replaces the chart. The group that the screen itself is about
  // does not count as narrowing, but a different one does, even if the dates cover a whole month.
  const month = isNarrowed ? null : getMonthOfDates(filters.dates);
  // The refund banner comes last, after the heading, so that it stands directly above the
  // transactions.
  const header = (
    <>
      {month ? <HistoryChart {...chart} month={month} /> : <FilterCard filters={filters} />}
      {budgetCard}
      <TransactionsHeading sort={filters.sort} />
      {refundBanner}
    </>
  );
  // While `figures` is null, the list and the total receive null instead of 0, so that unknown
  // figures do not look like an empty result. A real total of 0 is still formatted, because the
  // check is on the object and not on the amount. Screens of a group offer neither the ignored nor
  // the tax filter in the chip, and an ignored category lacks just the former.
  return (
    <Box
      flex={1}
      backgroundColor="qz-color-fill-default"
      bt={1}
      borderColor="qz-color-border-default"
    >
      <Box flex={1}>
        <FilteredTransactionListPaginatedQuery
          {...list}
          variables={variables}
          totalNumberOfTransactions={figures?.count ?? null}
          header={header}
        />
        <AppliedFiltersChip
          appliedFilterSort={filters}
          formArea="categoryScreen"
          showIgnoredFilter={!ownMetaCategory && !isIgnoredCategory}
          showTaxDeductibleFilter={!ownMetaCategory}
        />
      </Box>
      <CategoryTransactionsTotalComponent
        transactionsTotal={figures && formatTransactionAmount({ amount: figures.total })}
      />
    </Box>
  );
}
