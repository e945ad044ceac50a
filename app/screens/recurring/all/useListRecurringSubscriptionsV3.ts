/*
 * Runs the query for the list of recurring subscriptions, passes its error to the refresh notice,
 * and returns the data with the refetch state and function.
 */
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { VIEWER_SUBSCRIPTIONS_ARGUMENTS } from '~/graphql/cache/subscriptionListArguments';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { getFiveMonths } from '../page/getFiveMonths';
import { ListRecurringSubscriptionsV3Document } from './ListRecurringSubscriptionsV3.generated';

interface Options {
  serviceTypes?: string[];
  includeUnknownForSubscriptionServiceTypes?: boolean;
  active?: boolean;
  isSubManageV2?: boolean;
}

export function useListRecurringSubscriptionsV3(options: Options = {}) {
  // Later spreads win: a field in options replaces one of the same name from the shared arguments
  // or from getFiveMonths().
  const [{ data, refetching, error }, refetch] = useEnhancedQuery({
    query: ListRecurringSubscriptionsV3Document,
    variables: { ...VIEWER_SUBSCRIPTIONS_ARGUMENTS, ...getFiveMonths(), ...options },
    isEssential: true,
  });
  useRefreshNotice(error);
  return { data, refetching, refetch };
}
