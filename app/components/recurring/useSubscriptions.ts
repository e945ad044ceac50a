import type { RequestPolicy } from '@urql/core';
import { VIEWER_SUBSCRIPTIONS_ARGUMENTS } from '~/graphql/cache/subscriptionListArguments';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { SubscriptionsListDocument } from './SubscriptionsList.generated';

/** The user's recurring charges, ended ones too; none until they are there. */
export function useSubscriptions({ requestPolicy }: { requestPolicy?: RequestPolicy } = {}) {
  const [{ data, fetching }] = useQuery({
    query: SubscriptionsListDocument,
    variables: VIEWER_SUBSCRIPTIONS_ARGUMENTS,
    requestPolicy,
    isEssential: true,
  });
  return { fetching, subscriptions: useMemoizedNodesFromConnection(data?.viewer?.subscriptions) };
}
