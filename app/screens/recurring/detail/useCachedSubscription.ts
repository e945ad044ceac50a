import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { wrapCachedItem } from '~/utilities/cachedItem/wrapCachedItem';
import { CachedSubscriptionDocument } from './SubscriptionScreen.generated';

/**
 * Lets the screen show the fields that lists have already cached while the complete charge loads.
 */
export function useCachedSubscription<Full>(id: string, full: Full | null | undefined) {
  const [{ data }] = useQuery({
    query: CachedSubscriptionDocument,
    variables: { id },
    requestPolicy: 'cache-only',
    autoRefetch: false,
    isEssential: true,
  });
  const partial = data?.node?.__typename === 'Subscription' ? data.node : null;
  return useMemo(() => wrapCachedItem({ full, partial }), [full, partial]);
}
