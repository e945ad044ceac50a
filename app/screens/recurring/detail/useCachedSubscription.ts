import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { wrapCachedItem } from '~/utilities/cachedItem/wrapCachedItem';
import { CachedSubscriptionDocument } from './SubscriptionScreen.generated';

/** Lets the screen show a charge's cached fields until the complete charge has loaded. */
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
