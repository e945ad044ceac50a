/*
 * Picks the page on which canceling starts, from the subscription, the service, or both. The
 * checks run from the cases that end the flow to the more specific introductions, and their order
 * matters.
 */
import { Route } from '~/navigation/helpers/Route';
import { checkIfPayloadHasContent } from './contactMethods';

export interface CancellableService {
  _id: number;
  slug: string;
  cancellable?: boolean | null;
  cancel_method?: string | null;
  cancel_instructions_html?: string | null;
}

export interface CancellableSubscription {
  _id: number;
  isCancellable?: boolean | null;
  service?: CancellableService | null;
}

export interface Cancellable {
  subscription?: CancellableSubscription | null | undefined;
  service?: CancellableService | null | undefined;
}

export const isCancelledByGymLetter = (
  service: Pick<CancellableService, 'slug' | 'cancel_method'> | null | undefined,
): boolean => service?.slug === 'planet-fitness' && service.cancel_method === 'letter';

export function getCancelSubscriptionIntroRoute({ subscription, service }: Cancellable) {
  const hasInstructions = checkIfPayloadHasContent(service?.cancel_instructions_html);
  // A subscription without a flag counts as not cancellable; the service's flag is not a fallback
  // for it.
  const isCancellable = subscription ? subscription.isCancellable : service?.cancellable;
  // This comes before the check for a missing service, so a subscription that can't be canceled
  // does not lead to the service search.
  if (subscription && !isCancellable && !hasInstructions) {
    return Route.CancelSubscription_NotCancellable;
  }
  if (!service) return Route.CancelSubscription_ServiceSearch;
  if (isCancellable) {
    return isCancelledByGymLetter(service)
      ? Route.CancelSubscription_IntroPlanetFitness
      : Route.CancelSubscription_Intro;
  }
  // A subscription with no instructions has already returned, so this catches a service on its
  // own.
  if (!hasInstructions) return Route.CancelSubscription_NotCancellable;
  return service.cancel_method === 'not_supported'
    ? Route.CancelSubscription_LetsCancelTogether
    : Route.CancelSubscription_SelfOnlineInstructions;
}
