/*
 * Asks the service for the viewer's Experian subscription, bypassing cached results, and gives
 * undefined if the answer has no viewer.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { DeepLinkExperianSubscriptionDocument } from './DeepLinkExperianSubscription.generated';

export async function getDeepLinkExperianSubscriptionData() {
  const { data } = await executeGraphQLQuery(
    DeepLinkExperianSubscriptionDocument,
    {},
    { requestPolicy: 'network-only' },
  );
  return data?.viewer?.experianSubscription;
}
