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
 * Returns how many pixels beyond the screen a list renders rows, or 0 until the first rows are
 * shown. The rendered area is a whole number of rows high. So while scrolling, each new row appears
 * together with the removal of another, in a single render.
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
