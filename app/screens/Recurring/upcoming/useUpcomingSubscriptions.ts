import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { UpcomingSubscriptionsMonitoredDocument } from './UpcomingSubscriptionsMonitored.generated';

export function useUpcomingSubscriptions({ paydayView }: { paydayView: boolean }) {
  const [{ data, operation, refetching, error }, refetch] = useEnhancedQuery({
    query: UpcomingSubscriptionsMonitoredDocument,
    keepsData: true,
    variables: { isPaydayView: paydayView },
  });
  useRefreshNotice(error);
  // After a switch the other view's answer stays for a moment. A refetch is no such moment.
  const fetching = !data || operation?.variables.isPaydayView !== paydayView;
  return { data, fetching, refetching, refetch };
}
