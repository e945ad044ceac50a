import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { wrapCachedItem } from '~/utilities/cachedItem/wrapCachedItem';
import { UseCachedTransactionDocument } from './TransactionRelatedHistoryScreen.generated';

/** The transaction's name as other screens left it in the cache, until all is there. */
export function useCachedTransaction<Full>(id: string, full: Full | null) {
  const [{ data }] = useQuery({
    query: UseCachedTransactionDocument,
    variables: { id },
    requestPolicy: 'cache-only',
    autoRefetch: false,
    isEssential: true,
  });
  return wrapCachedItem({ full, partial: narrowNodeType(data?.transaction, 'Transaction') });
}
