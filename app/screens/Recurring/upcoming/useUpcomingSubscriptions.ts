/*
 * Queries upcoming subscriptions for the normal or the payday view and passes any error to the
 * refresh notice. fetching is true just while there is no data, so a refetch over existing data
 * shows up in refetching instead.
 */
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { UpcomingSubscriptionsMonitoredDocument } from './UpcomingSubscriptionsMonitored.generated';

export function useUpcomingSubscriptions({ paydayView }: { paydayView: boolean }) {
  const [{ data, refetching, error }, refetch] = useEnhancedQuery({
    query: UpcomingSubscriptionsMonitoredDocument,
    keepsData: true,
    variables: { isPaydayView: paydayView },
  });
  useRefreshNotice(error);
  return { data, fetching: !data, refetching, refetch };
}
