/*
 * Loads the cards of a placement and draws them with the component for their type. Single cards
 * come first, and the image-only cards marked for the carousel follow together. Both groups
 * receive the same handlers and layout props.
 */
import { memo } from 'react';
import type { SpacingProps } from '~/component-library';
import { CaptionContentCard } from './CaptionContentCard';
import { ClassicContentCard } from './ClassicContentCard';
import { ImageOnlyCarouselCards } from './ImageOnlyCarouselCards';
import { ImageOnlyContentCard } from './ImageOnlyContentCard';
import type { ContentCardPlacement } from './placements';
import { useGlobalContentCards } from './useGlobalContentCards';

/**
 * This order is also the display order: captioned cards come before classic ones, however they
 * arrive. A single card of another type matches no entry and is not drawn.
 */
const KINDS = [
  ['Captioned', CaptionContentCard],
  ['Classic', ClassicContentCard],
  ['ImageOnly', ImageOnlyContentCard],
] as const;

interface Props extends SpacingProps {
  placement: ContentCardPlacement;
}

/**
 * Shows the marketing cards for one placement. Each card has its own margins, so an empty placement
 * takes no space.
 */
export const ContentCardWrapper = memo(function ContentCardWrapper({
  placement,
  ...layout
}: Props) {
  const { contentCards, ...handlers } = useGlobalContentCards({ placement });
  // The flag is compared as a string, so a card without it counts as single.
  const single = contentCards.filter(({ extras }) => extras.isCarousel !== 'true');
  // Only image-only cards can enter the carousel.
  const carousel = contentCards.filter(
    ({ type, extras }) => type === 'ImageOnly' && extras.isCarousel === 'true',
  );
  return (
    <>
      {KINDS.flatMap(([kind, Kind]) =>
        single
          .filter(({ type }) => type === kind)
          .map((card) => <Kind key={card.id} card={card} {...handlers} {...layout} />),
      )}
      {carousel.length > 0 && (
        <ImageOnlyCarouselCards contentCards={carousel} {...handlers} {...layout} />
      )}
    </>
  );
});
