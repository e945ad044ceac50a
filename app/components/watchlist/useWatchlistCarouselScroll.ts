/*
 * Compares the card ids of the previous list with the current ones after a render, and scrolls if
 * `getSlideAfterChange` returns a slide.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { PagedCarouselHandle } from '~/components/carousel/PagedCarousel';
import { getSlideAfterChange } from './getSlideAfterChange';
import type { WatchListCardModel } from './WatchListCardModel';

interface Options {
  watchListItems: readonly WatchListCardModel[];
  showCarousel: boolean;
  carouselRef: RefObject<PagedCarouselHandle | null>;
}

/** Scrolls the carousel to the cards that are new or have moved. */
export function useWatchlistCarouselScroll({
  watchListItems,
  showCarousel,
  carouselRef,
}: Options): void {
  // Starts with the initial list, so the first run finds no difference and does not scroll.
  const previous = useRef(watchListItems);
  useEffect(() => {
    const toIds = (cards: readonly WatchListCardModel[]) => cards.map(({ id }) => id);
    const slide = getSlideAfterChange(toIds(previous.current), toIds(watchListItems));
    // Updated even if no scroll follows. Otherwise a card would count as new again at the next
    // refresh.
    previous.current = watchListItems;
    if (slide !== null && showCarousel) carouselRef.current?.scrollTo(slide);
  }, [watchListItems, showCarousel, carouselRef]);
}
