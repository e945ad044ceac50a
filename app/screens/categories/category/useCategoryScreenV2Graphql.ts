/*
 * Loads the data for the screen of one category and returns it in two forms. The filters become
 * query variables, and the result is split: `viewer` comes from the current result alone, while
 * `latest` and `category` fall back to the previous result until a new one arrives. A caller that
 * shows amounts for the chosen filters therefore needs `viewer`, and must handle its absence
 * during loading.
 */
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import type { TransactionMetaCategory } from '~/graphql/schema.generated';
import { useQuery } from '~/graphql/useQuery';
import { getStandardThisMonthPeriod } from '~/utilities/timePeriods/getStandardMonthPeriods';
import { getMonthOfDates } from '../filters/getDatesOfPeriod';
import { getWatchListItemHeadPreviewVariables } from '../star/getWatchListItemHeadPreviewVariables';
import { useScreenVariables } from '../page/useScreenVariables';
import {
  TransactionCategoryQueryV2Document,
  type TransactionCategoryQueryV2Query,
} from './TransactionCategoryScreenV2.generated';

export type CategoryViewer = NonNullable<TransactionCategoryQueryV2Query['viewer']>;
/**
 * The queried field can hold other node types too. This keeps only the variant that
 * `narrowNodeType` lets through below.
 */
export type ShownCategory = Extract<
  TransactionCategoryQueryV2Query['transactionCategory'],
  { __typename: 'TransactionCategory' }
>;

export function useCategoryScreenV2Graphql(
  transactionCategoryId: string,
  filters: TransactionListFilters,
  ownMetaCategory: TransactionMetaCategory = 'all',
) {
  // `budgetMonth` is the start of the month found for the filter dates, or of the current month if
  // none is found. It is sent as a date without a time, such as `2026-03-01`.
  const variables = useScreenVariables(filters);
  const [{ data, previousData, fetching, error }, refetch] = useQuery({
    query: TransactionCategoryQueryV2Document,
    variables: {
      ...variables,
      ...getWatchListItemHeadPreviewVariables({ transactionCategoryId }),
      transactionCategoryId,
      ownMetaCategory,
      budgetMonth: (
        getMonthOfDates(filters.dates) ?? getStandardThisMonthPeriod()
      ).interval.start.toISODate(),
    },
    isEssential: true,
  });
  // During the first load there is no previous result either, so `latest` and `category` are both
  // empty then.
  const latest = data ?? previousData;
  return {
    /**
     * While a new period loads, this still contains the old period's data. Read only values from it
     * that are the same in all periods, such as the history.
     */
    latest: latest?.viewer,
    viewer: data?.viewer,
    category: narrowNodeType(latest?.transactionCategory, 'TransactionCategory'),
    variables,
    fetching,
    error,
    refetch,
  };
}
