/*
 * Queries the viewer's recurring subscriptions over a five-month range, narrowed by optional
 * filters.
 */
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
  // The options are spread last, so a filter given by the caller wins over a shared argument of
  // the same name. With no options, the shared arguments and the months stand as they are.
  const [{ data, refetching }, refetch] = useEnhancedQuery({
    query: ListRecurringSubscriptionsV3Document,
    variables: { ...VIEWER_SUBSCRIPTIONS_ARGUMENTS, ...getFiveMonths(), ...options },
  });
  return { data, refetching, refetch };
}
