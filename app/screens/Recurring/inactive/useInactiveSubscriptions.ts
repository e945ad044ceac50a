/*
 * Queries the viewer's inactive subscriptions with a fixed set of shared arguments, and hands back
 * the data, the refetching flag and a way to ask again.
 */
import { VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS } from '~/graphql/cache/subscriptionListArguments';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { InactiveSubscriptionsMonitoredDocument } from './InactiveSubscriptionsMonitored.generated';

export function useInactiveSubscriptions() {
  const [{ data, refetching }, refetch] = useEnhancedQuery({
    query: InactiveSubscriptionsMonitoredDocument,
    variables: VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS,
  });
  return { data, refetching, refetch };
}
