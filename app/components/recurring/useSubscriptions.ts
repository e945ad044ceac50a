import type { RequestPolicy } from '@urql/core';
import { VIEWER_SUBSCRIPTIONS_ARGUMENTS } from '~/graphql/cache/subscriptionListArguments';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { SubscriptionsListDocument } from './SubscriptionsList.generated';

/**
 * Returns the user's recurring charges, including ended ones. The list is empty until they are
 * loaded.
 */
export function useSubscriptions({ requestPolicy }: { requestPolicy?: RequestPolicy } = {}) {
  const [{ data, fetching }] = useQuery({
    query: SubscriptionsListDocument,
    variables: VIEWER_SUBSCRIPTIONS_ARGUMENTS,
    requestPolicy,
    isEssential: true,
  });
  return { fetching, subscriptions: useMemoizedNodesFromConnection(data?.viewer?.subscriptions) };
}
