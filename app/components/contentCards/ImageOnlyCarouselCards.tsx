/*
 * Shows image-only cards as swipeable pages and keeps track of the active page, so that dismissing
 * a card leaves the carousel on a valid one.
 */
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, type SpacingProps } from '~/component-library';
import { PagedCarousel, type PagedCarouselHandle } from '~/components/carousel/PagedCarousel';
import type { ContentCard } from '~/platform/messaging/types';
import type { ContentCardHandlers } from './ContentCardFrame';
import { ImageOnlyContentCard } from './ImageOnlyContentCard';
import { useImageAspectRatio } from './useImageAspectRatio';

interface Props extends ContentCardHandlers, SpacingProps {
  contentCards: ContentCard[];
}

/**
 * The height follows from the window width: at a width of 390 and an image ratio of 2, it is (390
 * − 32) / 2 + 35 = 214.
 */
const SIDE_MARGINS = 32;
const TITLE_HEIGHT = 35;

export function ImageOnlyCarouselCards(props: Props) {
  // The horizontal margin is split between the outer box and the cards. If it is unset, the box
  // gets −2 and each card 2, which cancel out.
  const { contentCards, onPress, onDismiss, onImpression, mh, ...layout } = props;
  const { width } = useWindowDimensions();
  // The first card's ratio sets the height for the whole carousel.
  const ratio = useImageAspectRatio(contentCards[0]);
  const carousel = useRef<PagedCarouselHandle>(null);
  const activeIndex = useRef(0);
  // This check must stay below the hooks, which have to run on each render.
  if (!contentCards[0]?.image) return null;

  const dismiss = (card: ContentCard) => {
    // On the last page the index steps back by one, because that page is about to disappear: with
    // three cards, index 2 becomes 1. On other pages it stays, and the next card moves into the
    // gap.
    const isLast = activeIndex.current >= contentCards.length - 1;
    activeIndex.current = Math.max(0, activeIndex.current - (isLast ? 1 : 0));
    carousel.current?.scrollTo(activeIndex.current);
    onDismiss(card);
  };

  const snap = (index: number) => {
    // Only a change of page counts as a swipe. Since dismiss updates the index before it scrolls,
    // a snap to that same page is not tracked.
    if (index !== activeIndex.current) trackEvent('Dashboard_ContentCard Swiped');
    activeIndex.current = index;
  };

  return (
    <Box {...layout} mh={(mh ?? 0) - 2}>
      <PagedCarousel
        ref={carousel}
        data={contentCards}
        keyExtractor={({ id }) => id}
        width={width}
        height={(width - SIDE_MARGINS) / ratio + TITLE_HEIGHT}
        mayGrow
        peek={24}
        accessibilityLabel="Suggestions"
        paginationMarginTop={1}
        onSnapToItem={snap}
        renderItem={({ item }) => (
          <ImageOnlyContentCard
            card={item}
            mh={mh || 2}
            onPress={onPress}
            onDismiss={dismiss}
            onImpression={onImpression}
          />
        )}
      />
    </Box>
  );
}
