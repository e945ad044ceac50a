import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { wrapCachedItem } from '~/utilities/cachedItem/wrapCachedItem';
import { CachedSubscriptionDocument } from './SubscriptionScreen.generated';

/** Joins the screen's answer with what the lists already know of the charge. */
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
