/*
 * Looks up a transaction in the local cache by id and combines it with the loaded one, which may
 * still be null.
 */
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { wrapCachedItem } from '~/utilities/cachedItem/wrapCachedItem';
import { UseCachedTransactionDocument } from './TransactionRelatedHistoryScreen.generated';

/** Lets a screen show the transaction's cached name while the transaction loads. */
export function useCachedTransaction<Full>(id: string, full: Full | null) {
  // 'cache-only' sends no request, so if the cache lacks the transaction, there is no partial item
  // to show.
  const [{ data }] = useQuery({
    query: UseCachedTransactionDocument,
    variables: { id },
    requestPolicy: 'cache-only',
    autoRefetch: false,
    isEssential: true,
  });
  return wrapCachedItem({ full, partial: narrowNodeType(data?.transaction, 'Transaction') });
}
