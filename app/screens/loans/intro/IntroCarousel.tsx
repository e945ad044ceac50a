/*
 * Fits a paged carousel to cards whose heights aren't known in advance. Each card reports its
 * height after layout, the largest goes into `keptHeight`, and that state both sizes the carousel
 * and returns to `renderItem`, so that cards can stretch to it.
 */
import { useState, type ReactNode } from 'react';
import { Box, useBaseToPxUnits, useMediaQueries } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';

interface Props<Item> {
  data: Item[];
  accessibilityLabel: string;
  minHeight?: number;
  hasDots?: boolean;
  renderItem: (item: Item, index: number, keptHeight: number) => ReactNode;
}

const SIDE_MARGINS = 50;

/** Shows cards next to each other. The tallest card determines the height. */
export function IntroCarousel<Item>({ data, minHeight = 0, renderItem, ...carousel }: Props<Item>) {
  // Keeps the width of the first render, so a later change of the screen width doesn't resize the
  // pages.
  const [width] = useState(useMediaQueries().screenWidth);
  const margin = useBaseToPxUnits()(4);
  const [keptHeight, setKeptHeight] = useState(0);
  const [hasLastReported, setHasLastReported] = useState(false);

  // The carousel adds `margin` to `keptHeight`, so a card that is only slightly taller still fits.
  const report = (height: number, index: number) => {
    // The kept height never shrinks. With a margin of 16 and 200 kept, a card of 210 changes
    // nothing, but one of 217 raises it to 217.
    setKeptHeight((kept) => (height > kept + margin ? height : kept));
    if (index === data.length - 1) setHasLastReported(true);
  };

  // `peek` is 60 for up to six cards and then grows by 10 for each further card, so eight give 80.
  return (
    <PagedCarousel
      {...carousel}
      data={data}
      keyExtractor={(_, index) => String(index)}
      width={width}
      height={Math.max(minHeight, keptHeight + (hasLastReported ? margin : 0))}
      peek={20 * Math.max(data.length / 2, 3)}
      renderItem={({ item, index }) => (
        <Box
          width={width - SIDE_MARGINS}
          alignSelf="center"
          ph={1.5}
          onLayout={({ nativeEvent }) => report(nativeEvent.layout.height, index)}
        >
          {renderItem(item, index, keptHeight)}
        </Box>
      )}
    />
  );
}
