import { createMutation, type RunMutation } from '~/graphql/createMutation';

import {
  UnhideSubscriptionDocument,
  type UnhideSubscriptionMutation,
  type UnhideSubscriptionMutationVariables,
} from './UnhideSubscription.generated';

/**
 * Restores a recurring charge that the user has removed. It becomes a subscription, whatever type
 * it had before.
 */
export const unhideSubscription = createMutation(() => ({
  query: UnhideSubscriptionDocument,
  wrap:
    (run: RunMutation<UnhideSubscriptionMutation, UnhideSubscriptionMutationVariables>) =>
    ({ subscriptionId }: { subscriptionId: string }) =>
      run({ input: { subscriptionId, service_type: 'subscription', custom_service_type: null } }),
}));
