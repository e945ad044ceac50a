/*
 * Draws the carousel of chart cards and reports which card the user sees. A placeholder takes its
 * place while the starting card is unknown or the list is empty. The viewer fragment is opened
 * once here and passed only to cards whose type is in `cardsWithFragments`. One hint value is
 * shared by the containers, so the cards that are drawn shift together.
 */
import { memo, useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, useMediaQueries, useTextScale } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import type { DashboardViewer, SystemSwipeyCard } from '~/components/dashboard/cardTypes';
import {
  CARD_HEIGHT,
  SWIPEY_CARD_BOTTOM_MARGIN,
} from '~/components/dashboard/chartCard/chartCardSizes';
import {
  SwipeyCardContainer_ViewerFragmentDoc,
  SwipeyCards_ViewerFragmentDoc,
} from '~/components/dashboard/DashboardQuery.generated';
import { SwipeyCardsLoader } from '~/components/dashboard/loaders';
import type { CardType } from '~/components/dashboard/getDashboardQueryVariables';
import { getFragment } from '~/graphql/getFragment';
import { setCurrentSwipeyCardIndex } from '~/state/slices/dashboard/setCurrentSwipeyCardIndex';
import { SwipeyCardContainer } from './SwipeyCardContainer';
import { useCardAnimation } from './useCardAnimation';

interface Props {
  viewer: DashboardViewer | undefined;
  cardsWithFragments: readonly CardType[];
  cards: SystemSwipeyCard[];
  /** Undefined until it is known which cards the user has, and which one appears first. */
  activeCardIndex: number | undefined;
  mayLoadAll: boolean;
}

/**
 * The bottom margin is part of the page height, because each container adds that margin inside its
 * page.
 */
const HEIGHT = CARD_HEIGHT + SWIPEY_CARD_BOTTOM_MARGIN;

/**
 * The position is counted from 0. An index outside the list, such as 0 for an empty list, sends no
 * event.
 */
function trackViewed(cards: readonly SystemSwipeyCard[], position: number): void {
  const card = cards[position];
  if (!card) return;
  trackEvent('Dashboard Chart Card Viewed', {
    card_name: card.label,
    position,
    carousel_length: cards.length,
  });
}

export const SwipeyCards = memo(function SwipeyCards({
  viewer,
  cardsWithFragments,
  cards,
  activeCardIndex,
  mayLoadAll,
}: Props) {
  const { screenWidth } = useMediaQueries();
  const { isLarge } = useTextScale();
  // The container fragment is nested in the carousel fragment, so the carousel fragment must be
  // opened first.
  const fragment = getFragment(
    SwipeyCardContainer_ViewerFragmentDoc,
    getFragment(SwipeyCards_ViewerFragmentDoc, viewer),
  );
  // The hint waits for data, so that it does not play while placeholders are shown. It also needs
  // a second card, since with one card there is nothing to swipe to.
  const hint = useCardAnimation(fragment !== undefined && cards.length > 1);

  // Limits the report of the starting card to one per mount. Later changes of the index or the
  // list must not report again here, because `onSnapToItem` reports the swipes itself.
  const wasViewed = useRef(false);
  useEffect(() => {
    if (activeCardIndex === undefined || wasViewed.current) return;
    wasViewed.current = true;
    trackViewed(cards, activeCardIndex);
  }, [activeCardIndex, cards]);

  // A page that comes to the front may load its code before `mayLoadAll` is true, so a user who
  // swipes early does not have to wait for the other cards.
  return (
    <Box pt={1.5} pb={cards.length > 1 ? 3 : 0}>
      <Box
        position="absolute"
        top={CARD_HEIGHT - 17}
        bottom={-1}
        width="100%"
        color="qz-color-surface-subtle"
      />
      {activeCardIndex !== undefined && cards.length > 0 ? (
        <PagedCarousel
          // Creates a new carousel when the list of cards changes, because `defaultIndex` has no
          // effect on an existing carousel.
          key={cards.map(({ cardType }) => cardType).join()}
          data={cards}
          keyExtractor={({ cardType }) => cardType}
          getPageLabel={({ label }) => label}
          accessibilityLabel="Instant Insights"
          width={screenWidth}
          height={HEIGHT}
          mayGrow={isLarge}
          loop
          peek={24}
          defaultIndex={activeCardIndex}
          paginationMarginTop={-3}
          onSnapToItem={(index) => {
            trackEvent('Dashboard_ChartCard Swiped');
            trackViewed(cards, index);
            // `useSwipeyCardDetails` reads this index from the store when it works out the active
            // card.
            setCurrentSwipeyCardIndex(index);
          }}
          renderItem={({ item, isInFront }) => (
            <SwipeyCardContainer
              card={item}
              viewer={cardsWithFragments.includes(item.cardType) ? fragment : undefined}
              cardAnimationPosition={hint}
              mayLoad={mayLoadAll || isInFront}
            />
          )}
        />
      ) : (
        // With this margin, the placeholder is as high as the carousel with its page dots. So
        // nothing moves when the carousel appears.
        <Box height={HEIGHT} mb={cards.length > 1 ? -0.5 : 0}>
          <SwipeyCardsLoader />
        </Box>
      )}
    </Box>
  );
});
