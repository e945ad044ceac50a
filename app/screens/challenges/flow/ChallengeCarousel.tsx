/*
 * Shows the challenge cards in a looping carousel, with the neighbouring cards faded and smaller
 * at the sides. The parent owns the index: the carousel reports a settled page through onSettle,
 * and the parent passes it back as the basis for the next turn. Press areas beside the card and
 * the dots turn pages through the carousel's ref.
 */
import { useRef } from 'react';
import { Box, Card, Pressable, Text, useMediaQueries } from '~/component-library';
import { PagedCarousel, type PagedCarouselHandle } from '~/components/carousel/PagedCarousel';
import { ChallengeBadge } from '~/components/challenges/ChallengeBadge';
import type { CarouselCard } from '~/models/challenges/useCarouselCards';
import { ChallengeAttributes } from '../ChallengeAttributes';

const CARD_WIDTH = 232;
const HEIGHT = 360;
/**
 * Equal to the card width, so unscaled cards would touch; the smaller scale of the neighbours
 * opens the gap.
 */
const STEP = 232;

/**
 * A card one page to the right (offset 1) gets opacity 0.4, scale 0.9 and a shift of 232. The
 * worklet directive lets the function run on the UI thread.
 */
function placePage(offset: number) {
  'worklet';
  const distance = Math.abs(offset);
  return {
    opacity: 1 - 0.6 * distance,
    transform: [{ translateX: offset * STEP }, { scale: 1 - 0.1 * distance }],
  };
}

const ChallengeCarouselCard = ({ label, subtitle, image, description, duration }: CarouselCard) => (
  <Card width={CARD_WIDTH} alignSelf="center">
    <Box
      m={1}
      p={2.5}
      minHeight={HEIGHT - 16}
      backgroundColor="qz-color-fill-subtle"
      borderRadius="qz-dimension-border-radius-large"
    >
      <Box mb={2} alignItems="center">
        <ChallengeBadge image={image} size={88} />
      </Box>
      <Text.HeadingXXSmall mb={0.5} align="center">
        {label}
      </Text.HeadingXXSmall>
      <Text.ParagraphRegular mb={3} align="center" color="qz-color-text-subtle">
        {subtitle}
      </Text.ParagraphRegular>
      <ChallengeAttributes goal={description} duration={duration} reward="Digital badge" />
    </Box>
  </Card>
);

interface Props {
  cards: CarouselCard[];
  index: number;
  onSettle: (index: number) => void;
  onMovingChange: (isMoving: boolean) => void;
}

export function ChallengeCarousel({ cards, index, onSettle, onMovingChange }: Props) {
  const { screenWidth } = useMediaQueries();
  const carousel = useRef<PagedCarouselHandle>(null);
  // The area fills the strip beside the centred card: (390 - 232) / 2 = 79 on a screen 390 wide.
  // The target is not clamped here, so the left one asks for -1 at the first card.
  const neighbour = (side: 'left' | 'right', label: string, step: number) => (
    <Pressable
      position="absolute"
      top={0}
      {...{ [side]: 0 }}
      width={(screenWidth - CARD_WIDTH) / 2}
      height={HEIGHT}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => carousel.current?.scrollTo(index + step)}
    />
  );
  return (
    <PagedCarousel
      ref={carousel}
      loop
      data={cards}
      keyExtractor={({ type }) => type}
      renderItem={({ item }) => <ChallengeCarouselCard {...item} />}
      overlay={
        <>
          {neighbour('left', 'Previous challenge', -1)}
          {neighbour('right', 'Next challenge', 1)}
        </>
      }
      width={screenWidth}
      height={HEIGHT}
      peek={screenWidth - STEP}
      placePage={placePage}
      accessibilityLabel="Challenges"
      getPageLabel={({ label }) => label}
      onPressDots={() => carousel.current?.scrollTo(index + 1)}
      onSnapToItem={onSettle}
      onMovingChange={onMovingChange}
    />
  );
}
