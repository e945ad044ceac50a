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
 * Returns how many pixels beyond the screen a list renders rows. Starts with 0, so that the first
 * rows appear sooner. Rounds the rendered area to whole rows, so that one render can both add a row
 * and remove another.
 */
export function useDrawDistance<Row>(list: RefObject<FlashListRef<Row> | null>): number {
  const [distance, setDistance] = useState(0);
  useEffect(
    () =>
      whenIdle(() => {
        const height = list.current?.getWindowSize().height ?? 0;
        const drawn = Math.ceil((height + 2 * DRAW_AHEAD) / ITEM_HEIGHT) * ITEM_HEIGHT;
        setDistance((drawn - height) / 2);
      }),
    [list],
  );
  return distance;
}
