import { type ReactElement, type ReactNode, useState } from 'react';

import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';

import { getEligibleOffers, type OfferData } from './getEligibleOffers';
import {
  SubscriptionAlertProvider_SubscriptionFragmentDoc,
  SubscriptionAlertProvider_ViewerFragmentDoc,
} from './SubscriptionAlertProvider.generated';
import { SubscriptionOfferAlert } from './SubscriptionOfferAlert';

interface Props {
  subscription: FragmentType<typeof SubscriptionAlertProvider_SubscriptionFragmentDoc>;
  viewer: FragmentType<typeof SubscriptionAlertProvider_ViewerFragmentDoc>;
  /** The place where the offer appears, for analytics. */
  position: string;
  children: (result: { alert: ReactElement | null; showBadge: boolean }) => ReactNode;
}

/**
 * Picks an offer at random. Keeps it as long as it is available, because the user may be reading
 * it.
 */
function useOneOf(offers: OfferData[]): OfferData | undefined {
  const [chance] = useState(Math.random);
  const [shownId, setShownId] = useState<string>();
  const offer =
    offers.find(({ serviceOfferId }) => serviceOfferId === shownId) ??
    offers[Math.floor(chance * offers.length)];
  if (offer && offer.serviceOfferId !== shownId) setShownId(offer.serviceOfferId);
  return offer;
}

/**
 * Passes an offer for a recurring charge to `children`, if there is one. `showBadge` is also true
 * if a cancellation needs more information from the user.
 */
export function SubscriptionAlertProvider({ position, children, ...records }: Props) {
  const subscription = getFragment(
    SubscriptionAlertProvider_SubscriptionFragmentDoc,
    records.subscription,
  );
  const viewer = getFragment(SubscriptionAlertProvider_ViewerFragmentDoc, records.viewer);
  const dismissals = useMemoizedNodesFromConnection(viewer.subscriptionDismissedOffers);
  const offer = useOneOf(getEligibleOffers(dismissals, subscription));

  const needsInfo = subscription.cancellationTicket?.status === 'needs_more_info';
  const alert =
    subscription.active && !needsInfo && offer ? (
      <SubscriptionOfferAlert
        key={offer.serviceOfferId}
        position={position}
        subscription={subscription}
        parsedOfferData={offer}
      />
    ) : null;
  return children({ alert, showBadge: subscription.active && (needsInfo || alert !== null) });
}
