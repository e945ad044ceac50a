/*
 * Shows the featured articles as an endless carousel whose cards move and tilt as they are swiped.
 * `getRadialPlace` computes where a card belongs from its position, and `PagedCarousel` gets that
 * as its `placePage` callback. All sizes follow from the window's width, so they adapt when it
 * changes.
 */
import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import { readItems } from '~/components/learning/FinEdItem';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getRadialPlace } from '~/models/learning/geometry';
import { FinEdLibraryCarouselCard } from './contentCards';
import { FinEdRadialHeroCarouselFragmentDoc as Fragment } from './Learning.generated';

/**
 * The 'worklet' mark lets the function run on the UI thread during a swipe. The memo keeps the
 * same function until the card width changes.
 */
const useRadialCarouselCardAnimation = (cardWidth: number) =>
  useCallback(
    (position: number) => {
      'worklet';
      const { x, y, degrees } = getRadialPlace(position, cardWidth);
      // The order matters: moving first and rotating last turns the card around its own centre.
      // Rotating first would also turn the direction of the moves.
      return { transform: [{ translateX: x }, { translateY: y }, { rotate: `${degrees}deg` }] };
    },
    [cardWidth],
  );

export function FinEdRadialHeroCarousel({ viewer }: { viewer: FragmentType<typeof Fragment> }) {
  // In a window 400 wide, the callback gets a card width of 200 and `peek` is 200 - 45 = 155.
  const { width } = useWindowDimensions();
  return (
    <PagedCarousel
      data={readItems(getFragment(Fragment, viewer).financialEducationCenter.heroCarouselContent)}
      keyExtractor={({ id }) => id}
      getPageLabel={({ title }) => title}
      accessibilityLabel="Featured"
      width={width}
      height={355}
      loop
      peek={width / 2 - 45}
      placePage={useRadialCarouselCardAnimation(width / 2)}
      pageChangeMs={420}
      paginationMarginTop={-3}
      renderItem={({ item, index }) => (
        <Box alignItems="center">
          <FinEdLibraryCarouselCard
            item={item}
            entryPoint="Learning"
            carousel="Hero"
            carouselPosition={index}
          />
        </Box>
      )}
    />
  );
}
