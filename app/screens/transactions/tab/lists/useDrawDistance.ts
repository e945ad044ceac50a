import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { ITEM_HEIGHT } from '~/components/transactions/swipeList/transactionListMetrics';

/** Rows are ready this far beyond the screen, in px: a slow phone must not show the ground. */
const DRAW_AHEAD = 250;

/**
 * How far beyond its edges a list draws its rows: nothing until the screen stands. What is drawn is
 * a whole number of rows high, so that a row goes when another comes. Otherwise the list would be
 * drawn anew for each of the two, which a scrolling finger feels.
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
