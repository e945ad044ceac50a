/*
 * Chooses between a plain grid and a paged carousel for the watchlist. `useWatchlistItemCarousel`
 * splits the cards into slides, and `useWatchlistCarouselScroll` moves the carousel through the
 * shared ref when cards are added or reordered.
 */
import { useRef } from 'react';
import { Box, useMediaQueries } from '~/component-library';
import { PagedCarousel, type PagedCarouselHandle } from '~/components/carousel/PagedCarousel';
import { useWatchlistCarouselScroll } from './useWatchlistCarouselScroll';
import { useWatchlistItemCarousel } from './useWatchlistItemCarousel';
import { WatchListCardGrid } from './WatchListCardGrid';
import type { WatchListCardModel } from './WatchListCardModel';

/**
 * Shows the watchlist in a carousel that is as wide as the window, with four cards on each page.
 */
export function WatchListItemCarousel({
  watchListItems,
}: {
  watchListItems: readonly WatchListCardModel[];
}) {
  const { screenWidth } = useMediaQueries();
  const carouselRef = useRef<PagedCarouselHandle>(null);
  const { slides, showSingleGrid, showCarousel } = useWatchlistItemCarousel({ watchListItems });
  // Must stay above the early return, because React needs the same hooks in the same order at each
  // render. While only the grid shows, the hook still records the list but does not scroll.
  useWatchlistCarouselScroll({ watchListItems, showCarousel, carouselRef });

  // One to four cards fill a single slide and need no paging. Five cards give two slides and reach
  // the carousel below.
  if (showSingleGrid) {
    return (
      <Box pt={2}>
        <WatchListCardGrid watchListCards={watchListItems} />
      </Box>
    );
  }
  return (
    <PagedCarousel
      ref={carouselRef}
      data={slides}
      keyExtractor={(_, index) => `card-${index}`}
      width={screenWidth}
      height={screenWidth - 4}
      mayGrow
      accessibilityLabel="Watchlist pages"
      renderItem={({ item }) => (
        <Box pt={2} pb={0.5}>
          <WatchListCardGrid watchListCards={item} />
        </Box>
      )}
    />
  );
}
