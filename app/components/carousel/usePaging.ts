import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSidewaysPan } from '~/component-library/touch/useSidewaysPan';
import { getTargetPage } from './getTargetPage';

interface Options {
  count: number;
  isLoop: boolean;
  /** The distance from the start of one page to the start of the next, in px. */
  step: number;
  firstPage: number;
  pageChangeMs?: number | undefined;
  onDragStart: () => void;
}

const SNAP = { duration: 350, easing: Easing.out(Easing.cubic) };

/**
 * Stores which page is current, and animates the change to another page. In an endless carousel,
 * page numbers continue below 0 and beyond the last page.
 */
export function usePaging({
  count,
  isLoop,
  step,
  firstPage,
  pageChangeMs = SNAP.duration,
  onDragStart,
}: Options) {
  const [chosen, setChosen] = useState({ page: firstPage });
  const lowest = isLoop ? -Infinity : 0;
  const highest = isLoop ? Infinity : count - 1;
  const page = Math.max(lowest, Math.min(highest, chosen.page));
  const position = useSharedValue(page);
  const grabbed = useSharedValue(0);

  // Creates a new object even for the same page. The new object triggers the effect below, which
  // moves the pages back after a short drag.
  const turnTo = useCallback((to: number) => setChosen({ page: to }), []);
  const glide = useEffectEvent(() =>
    position.set(withTiming(page, { ...SNAP, duration: pageChangeMs })),
  );
  useEffect(() => glide(), [chosen, page]);

  const pan = useSidewaysPan(
    useMemo(
      () => ({
        enabled: count > 1,
        // Lets a vertical movement scroll the screen in a browser.
        touchAction: 'pan-y' as const,
        onActivate: () => {
          'worklet';
          grabbed.set(position.get());
          scheduleOnRN(onDragStart);
        },
        onUpdate: ({ translationX }: { translationX: number }) => {
          'worklet';
          position.set(Math.max(lowest, Math.min(highest, grabbed.get() - translationX / step)));
        },
        onDeactivate: ({ velocityX }: { velocityX: number }) => {
          'worklet';
          const from = Math.round(grabbed.get());
          scheduleOnRN(turnTo, getTargetPage(from, position.get(), -velocityX / step));
        },
      }),
      [count, grabbed, highest, lowest, onDragStart, position, step, turnTo],
    ),
  );

  return { page, position, pan, turnTo };
}
