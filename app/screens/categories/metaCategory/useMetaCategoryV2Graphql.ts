import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { useQuery } from '~/graphql/useQuery';
import { useScreenVariables } from '../page/useScreenVariables';
import { MetaCategoryV2QueryDocument } from './MetaCategoryScreenV2.generated';
import type { ShownMetaCategory } from './useV2HeaderOptions';

export function useMetaCategoryV2Graphql(
  metaCategory: ShownMetaCategory,
  filters: TransactionListFilters,
) {
  const variables = { ...useScreenVariables(filters), metaCategory };
  const [{ data, previousData, fetching, error }, refetch] = useQuery({
    query: MetaCategoryV2QueryDocument,
    variables,
    isEssential: true,
  });
  return {
    /**
     * The last response, even while another period is loading. Use it for the history, which is the
     * same in all periods.
     */
    latest: (data ?? previousData)?.viewer,
    viewer: data?.viewer,
    variables,
    fetching,
    error,
    refetch,
  };
}
