import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { AppliedFiltersChip } from '~/components/transactions/filters/AppliedFiltersChip';
import { isFilteredView } from '~/components/transactions/filters/isFilteredView';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { getMonthOfDates } from '../filters/getDatesOfPeriod';
import { CategoryTransactionsTotalComponent } from './CategoryTransactionsTotalComponent';
import { TransactionCategoryFormHistoryChart } from './chart/TransactionCategoryFormHistoryChart';
import type { HistoryChartProps } from './chart/useTransactionHistoryChartUXProps';
import { FormFilterCard } from './filterCard/FormFilterCard';
import { CategoryScreenTransactionsList } from './list/CategoryScreenTransactionsList';
import type { TransactionMetaCategory } from './list/TransactionCategoryTransactionList.generated';
import type { ListSubject } from './list/useTransactionFilterListVariables';

interface Props {
  filters: TransactionListFilters;
  subject: ListSubject;
  /** The group of categories that the screen shows, if any. */
  ownMetaCategory?: TransactionMetaCategory | undefined;
  chart: Omit<HistoryChartProps, 'month'>;
  /** Null until the totals for the current filters have loaded. */
  figures: { count: number; total: number } | null;
  /** Set if reloading the totals has failed. The previous totals stay visible. */
  figuresError: Error | undefined;
  budgetCard?: ReactNode;
  refundBanner?: ReactNode;
  isIgnoredCategory?: boolean | undefined;
  readOnly?: boolean | undefined;
  onRefresh: () => void;
}

/**
 * The content that the screens of a category, a group of categories, a tag and a merchant share.
 */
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
  // Hides the chart while filters are active, because its totals would ignore them.
  const isNarrowed =
    isFilteredView({ ...filters, metaCategory: undefined }) ||
    filters.metaCategory !== ownMetaCategory;
  const month = isNarrowed ? null : getMonthOfDates(filters.dates);
  return (
    <Box
      flex={1}
      backgroundColor="qz-color-fill-default"
      bt={1}
      borderColor="qz-color-border-default"
    >
      <Box flex={1}>
        <CategoryScreenTransactionsList
          {...list}
          {...{ subject, filters, refundBanner }}
          totalNumberOfTransactions={figures?.count ?? null}
        >
          {month ? (
            <TransactionCategoryFormHistoryChart {...chart} month={month} />
          ) : (
            <FormFilterCard filters={filters} />
          )}
          {budgetCard}
        </CategoryScreenTransactionsList>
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
