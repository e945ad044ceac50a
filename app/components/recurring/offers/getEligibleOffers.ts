/*
 * Works out which offers can appear on the screen of a recurring charge. It first collects the
 * offers dismissed for that charge, then flattens each remaining alert that has inline content
 * into an `OfferData`, in the order of the alerts.
 */
import type {
  SubscriptionAlertProvider_SubscriptionFragment as Subscription,
  SubscriptionAlertProvider_ViewerFragment as Viewer,
} from './SubscriptionAlertProvider.generated';

type Dismissal = Viewer['subscriptionDismissedOffers']['edges'][number]['node'];

interface InlinePlacement {
  message?: string;
  actionUrl?: string;
  mobile?: { title?: string; actionText?: string };
}

export interface OfferData extends InlinePlacement {
  serviceOfferId: string;
  offerName: string;
  type: string;
  mobileAlert: unknown;
}

/**
 * Dismissals are sent with this value and filtered by it below. If the two differed, a dismissed
 * offer would keep appearing.
 */
export const INLINE_PLACEMENT = 'inline';

/**
 * Returns the offers for the screen of a recurring charge, without those that the user has
 * dismissed there.
 */
export function getEligibleOffers(
  dismissals: readonly Dismissal[],
  { _id, alerts }: Pick<Subscription, '_id' | 'alerts'>,
): OfferData[] {
  if (!_id) return [];
  const dismissed = dismissals
    .filter((entry) => entry.subscription_id === _id && entry.placement === INLINE_PLACEMENT)
    .map((entry) => entry.service_offer_id);

  return alerts.flatMap(({ _id: serviceOfferId, name, offer_type: type, placements }) => {
    const { inline, mobileAlert = null } = placements;
    // `typeof null` is also 'object', so null needs its own check. Returning an empty array makes
    // `flatMap` drop the offer.
    if (typeof inline !== 'object' || !inline || dismissed.includes(serviceOfferId)) return [];
    const { message, actionUrl, mobile } = inline as InlinePlacement;
    return { serviceOfferId, offerName: name, type, mobileAlert, message, actionUrl, mobile };
  });
}
