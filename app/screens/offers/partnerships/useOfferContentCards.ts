/*
 * Takes the content cards for the partnership placements, groups them for the screen and passes
 * the press and impression handlers through unchanged.
 */
import { useMemo } from 'react';
import { PARTNERSHIP_OFFER_PLACEMENTS } from '~/components/contentCards/placements';
import { useGlobalContentCards } from '~/components/contentCards/useGlobalContentCards';
import { getOfferContentCards } from '~/models/offers/getOfferContentCards';

export function useOfferContentCards() {
  const { contentCards, onPress, onImpression } = useGlobalContentCards({
    placement: PARTNERSHIP_OFFER_PLACEMENTS,
  });
  // Keeps the groups identical between renders, which the screen's memoized labels depend on.
  const offerPlacements = useMemo(() => getOfferContentCards(contentCards), [contentCards]);
  return { offerPlacements, onPress, onImpression };
}
