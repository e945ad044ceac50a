/*
 * Loads the inactive charges for the screen and hands a failed request to the refresh notice, so
 * the caller receives just the data, the refetching flag and the function to refetch.
 */
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS } from '~/graphql/cache/subscriptionListArguments';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { InactiveSubscriptionsMonitoredDocument } from './InactiveSubscriptionsMonitored.generated';

export function useInactiveSubscriptions() {
  const [{ data, refetching, error }, refetch] = useEnhancedQuery({
    query: InactiveSubscriptionsMonitoredDocument,
    variables: VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS,
    isEssential: true,
  });
  useRefreshNotice(error);
  return { data, refetching, refetch };
}
