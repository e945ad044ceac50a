/*
 * Loads the upcoming charges for the normal or payday view and passes any error to the refresh
 * notice. `fetching` means there is no data to show, unlike `refetching`.
 */
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { UpcomingSubscriptionsMonitoredDocument } from './UpcomingSubscriptionsMonitored.generated';

export function useUpcomingSubscriptions({ paydayView }: { paydayView: boolean }) {
  const [{ data, refetching, error }, refetch] = useEnhancedQuery({
    query: UpcomingSubscriptionsMonitoredDocument,
    variables: { isPaydayView: paydayView },
    isEssential: true,
  });
  useRefreshNotice(error);
  return { data, fetching: !data, refetching, refetch };
}
