/*
 * Turns the query result for a group of categories into the props of the shared page. The synced
 * filters go into the query, and its result is split into a history that outlives a change of
 * period and totals that do not.
 */
import type { FilterDates } from '~/components/transactions/filters/TransactionListFilters';
import { useSyncRelativeTimePeriodsToFilters } from '../filters/useSyncRelativeTimePeriodsToFilters';
import { useMetaCategoryV2Graphql } from './useMetaCategoryV2Graphql';
import type { ShownMetaCategory } from './useV2HeaderOptions';

/** Returns null until the screen's first data has loaded. */
export function useMetaCategoryScreenV2(
  metaCategory: ShownMetaCategory,
  dates: FilterDates | undefined,
) {
  const filters = useSyncRelativeTimePeriodsToFilters({
    dates,
    additionalFilters: { metaCategory },
  });
  // `latest` may stem from the previous period, `viewer` may not. The chart therefore reads
  // `latest`, and the totals read `viewer` and are null during any fetch.
  const { latest, viewer, variables, fetching, error, refetch } = useMetaCategoryV2Graphql(
    metaCategory,
    filters,
  );
  if (!latest) return null;
  return {
    viewer,
    period: variables,
    filters: { ...filters, metaCategory },
    chart: {
      transactionHistory: latest.transactionHistory,
      isIncome: metaCategory === 'earned',
      metaCategory,
    },
    figures:
      fetching || !viewer
        ? null
        : { count: viewer.transactionsCount, total: viewer.transactionAmountSum },
    figuresError: error,
    onRefresh: refetch,
  };
}
