import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { ITEM_HEIGHT } from '~/components/transactions/swipeList/transactionListMetrics';

/**
 * How many pixels of rows to render beyond the screen. With fewer pixels, a slow phone would show
 * gaps while scrolling.
 */
const DRAW_AHEAD = 250;

/**
 * Returns how many pixels of rows a list renders beyond the screen. Starts with 0, so that the
 * first rows appear sooner.
 */
export function useDrawDistance<Row>(list: RefObject<FlashListRef<Row> | null>): number {
  const [distance, setDistance] = useState(0);
  useEffect(
    () =>
      whenIdle(() => {
        const height = list.current?.getWindowSize().height ?? 0;
        // Rounds up to whole rows, so that one render adds a row and removes another. Otherwise,
        // scrolling past a row would take two renders.
        const drawn = Math.ceil((height + 2 * DRAW_AHEAD) / ITEM_HEIGHT) * ITEM_HEIGHT;
        setDistance((drawn - height) / 2);
      }),
    [list],
  );
  return distance;
}
