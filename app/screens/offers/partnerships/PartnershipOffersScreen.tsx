/*
 * Lists the partnership offers in labelled groups under a strip of chips, or shows a short message
 * if there are none. The grouped cards yield the chip labels, which go to both the header and the
 * scroll hook. Group layouts and scroll events flow into that hook, which answers with the active
 * label, and a tapped chip goes back to it as a request to scroll.
 */
import { useEffect, useMemo, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, CardTitle, ScrollBox, useMediaQueries } from '~/component-library';
import { usePartnershipsNamingScreen } from '~/experiments/usePartnershipsNamingScreen';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { OfferClassicContentCard } from './OfferClassicContentCard';
import { PartnershipOffersHeader } from './PartnershipOffersHeader';
import { useOfferContentCards } from './useOfferContentCards';
import { ALL, useTrackActivePlacementOnScroll } from './useTrackActivePlacementOnScroll';

/**
 * Sends an event on mount and again whenever the number of offers changes. If the count goes from
 * 0 to 5, the first event has `is_initial_view` true and the second has it false.
 */
function useTrackViews(numberOfOffers: number): void {
  const isInitial = useRef(true);
  useEffect(() => {
    trackEvent('Partnership Offer Screen Viewed', {
      number_of_offers: numberOfOffers,
      is_initial_view: isInitial.current,
    });
    // Must come after the event, which reads the old value.
    isInitial.current = false;
  }, [numberOfOffers]);
}

interface Props {
  setNavigationOptions: (options: { headerTitle: string }) => void;
}

export function PartnershipOffersScreen({ setNavigationOptions }: Props) {
  const headerTitle = usePartnershipsNamingScreen();
  useEffectOnce(() => setNavigationOptions({ headerTitle }));
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.partnerOffers);
  // Half of this height becomes an empty box below the last group, so that a short last group can
  // still scroll up towards the top.
  const { screenHeight } = useMediaQueries();
  const { offerPlacements, ...cardActions } = useOfferContentCards();
  // The header scrolls its strip whenever this array changes identity, so a new array on each
  // render would restart that scroll without need.
  const labels = useMemo(
    () => [ALL, ...offerPlacements.map(({ placementLabel }) => placementLabel)],
    [offerPlacements],
  );
  const { scrollRef, activePlacement, ...scroll } = useTrackActivePlacementOnScroll(labels);
  // Runs before the early return, as a hook must, so an empty screen is tracked with 0 offers.
  useTrackViews(offerPlacements.reduce((sum, { cards }) => sum + cards.length, 0));

  if (offerPlacements.length === 0) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center" color="qz-color-surface-default">
        <CardTitle title="No offers available at this time." />
      </Box>
    );
  }
  // The number in a group's key counts the cards above it: after groups of 3 and 2 cards it is 5.
  // One card more above makes it 6, which remounts the group and reports its new position.
  return (
    <Box flex={1} color="qz-color-surface-default">
      <PartnershipOffersHeader
        placementLabels={labels}
        activePlacement={activePlacement}
        onSelectPlacement={scroll.scrollToPlacement}
      />
      <ScrollBox
        ref={scrollRef}
        scrollEventThrottle={16}
        onScroll={scroll.handleScreenScroll}
        onMomentumScrollBegin={scroll.handleMomentumScrollBegin}
        onMomentumScrollEnd={scroll.handleMomentumScrollEnd}
      >
        {offerPlacements.map(({ placementLabel, cards }, index) => (
          <Box
            // The key changes if the group moves, because browsers would not call `onLayout` for a
            // move alone.
            key={`${placementLabel} after ${offerPlacements.slice(0, index).flatMap((group) => group.cards).length}`}
            ph={2}
            mt={index === 0 ? 3 : 2}
            onLayout={({ nativeEvent: { layout } }) =>
              scroll.handlePlacementLayout(placementLabel, layout.y, layout.height)
            }
          >
            <CardTitle title={placementLabel} />
            {cards.map((card) => (
              <OfferClassicContentCard key={card.id} card={card} {...cardActions} />
            ))}
          </Box>
        ))}
        <Box height={Math.round(screenHeight / 2)} />
      </ScrollBox>
    </Box>
  );
}
