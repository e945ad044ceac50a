/*
 * Splits the watchlist into slides of at most four cards and tells whether a single grid is
 * enough.
 */
import { useMemo } from 'react';
import type { WatchListCardModel } from './WatchListCardModel';

export const CARDS_PER_SLIDE = 4;

export function useWatchlistItemCarousel({
  watchListItems,
}: {
  watchListItems: readonly WatchListCardModel[];
}) {
  // Nine cards give `ceil(9 / 4)`, which is three slides with 4, 4 and 1 cards. An empty list
  // gives no slides, and both flags are false.
  const slides = useMemo(
    () =>
      Array.from({ length: Math.ceil(watchListItems.length / CARDS_PER_SLIDE) }, (_, index) =>
        watchListItems.slice(index * CARDS_PER_SLIDE, (index + 1) * CARDS_PER_SLIDE),
      ),
    [watchListItems],
  );
  return { slides, showSingleGrid: slides.length === 1, showCarousel: slides.length > 1 };
}
