/*
 * Loads and unwraps what is about to be cancelled. Ids become query variables with flags, and the
 * helpers turn masked GraphQL fragments into readable objects. The search and cancel-together
 * screens use those helpers for their own lists as well.
 */
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import type { Ids } from '~/navigation/helpers/cancellation/cancellationParams';
import {
  CancellableServiceFragmentDoc,
  CancellableSubscriptionFragmentDoc,
  CancellationTargetDocument,
} from './CancellationTarget.generated';

/**
 * For a subscriptionId of 12 alone this gives withSubscription true, withService false and a null
 * serviceId. Only null or undefined count as missing, so an id of 0 would still be requested.
 */
export const getTargetVariables = ({ subscriptionId = null, serviceId = null }: Ids) => ({
  subscriptionId,
  serviceId,
  withSubscription: subscriptionId !== null,
  withService: serviceId !== null,
});

export const readService = (
  service: FragmentType<typeof CancellableServiceFragmentDoc> | null | undefined,
) => getFragment(CancellableServiceFragmentDoc, service);

export function readTargetSubscription(
  node: FragmentType<typeof CancellableSubscriptionFragmentDoc>,
) {
  const subscription = getFragment(CancellableSubscriptionFragmentDoc, node);
  // Replaces the masked service with the readable one and turns undefined into null, so callers
  // have one empty value to handle.
  return { ...subscription, service: readService(subscription.service) ?? null };
}

/**
 * Loads the subscription and the service to cancel, and the user. Returns null until they have
 * loaded.
 */
export function useCancellationTarget(ids: Ids, { pause = false } = {}) {
  const [{ data, fetching, stale }] = useQuery({
    query: CancellationTargetDocument,
    variables: getTargetVariables(ids),
    pause,
    isEssential: true,
  });
  if (!data || fetching || stale) return null;
  const { viewer } = data;
  const subscription = viewer?.subscription ? readTargetSubscription(viewer.subscription) : null;
  const pickedService = readService(data.service);
  // The subscription's own service takes precedence over the one picked by id. The object is new
  // on each render, so it is unsuitable as a hook dependency.
  return { viewer, subscription, pickedService, service: subscription?.service ?? pickedService };
}

export type CancellationTarget = NonNullable<ReturnType<typeof useCancellationTarget>>;
