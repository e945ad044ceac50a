/*
 * Keeps the active chip in step with the scroll position, and scrolls to a group when its chip is
 * pressed. Groups report their place through the layout handler, and the scroll handler picks the
 * nearest one. While a pressed chip's jump runs, a timer held in a ref suspends that choice, so
 * the chip isn't replaced by the groups passing by.
 */
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { useReducedMotion } from '~/component-library';

export const ALL = 'All';

const TOP_ZONE = 10;
const ROOM_ABOVE = 12;
/** A browser never says that a scroll has ended, and no phone does for a jump that moves nothing. */
const QUIET_MS = 300;

type Layouts = Map<string, { position: number; height: number }>;

/**
 * Each group is measured from a point an eighth of its height below its top. Two groups 400 high
 * at 0 and 400 have their points at 50 and 450, so an offset of 260 picks the second, 190 away
 * against 210. Near the top, or with no layouts, the answer is ALL; on a tie the earlier entry
 * stays.
 */
function placementAt(offset: number, layouts: Layouts): string {
  let nearest = { label: ALL, distance: Infinity };
  for (const [label, { position, height }] of layouts) {
    const distance = Math.abs(position + height / 8 - offset);
    if (distance < nearest.distance) nearest = { label, distance };
  }
  return offset <= TOP_ZONE ? ALL : nearest.label;
}

/** `labels` are the groups on screen: one that a refresh took away is never chosen. */
export function useTrackActivePlacementOnScroll(labels: readonly string[]) {
  const isReducedMotion = useReducedMotion();
  const [activePlacement, setActivePlacement] = useState(ALL);
  const scrollRef = useRef<ScrollViewInstance>(null);
  // Held in a ref because a layout report needs no render; the next scroll event reads it.
  const layouts = useRef<Layouts>(new Map());
  /** Set while a chip's jump is under way. */
  const jump = useRef<ReturnType<typeof setTimeout>>(undefined);

  const endJump = () => {
    clearTimeout(jump.current);
    jump.current = undefined;
  };
  // Clearing first keeps a single timer alive. Each call postpones the end, so the jump is over
  // only after QUIET_MS without a call.
  const extendJump = () => {
    clearTimeout(jump.current);
    jump.current = setTimeout(endJump, QUIET_MS);
  };
  // Stops a pending timer when the screen unmounts.
  useEffect(() => () => clearTimeout(jump.current), []);

  return {
    activePlacement,
    scrollRef,
    scrollToPlacement: (label: string) => {
      if (!isReducedMotion) extendJump();
      setActivePlacement(label);
      // A group that hasn't reported its layout still becomes active, but nothing scrolls. For ALL
      // the target would be -12, which the lower bound below turns into 0.
      const top = label === ALL ? 0 : layouts.current.get(label)?.position;
      if (top === undefined) return;
      scrollRef.current?.scrollTo({ y: Math.max(0, top - ROOM_ABOVE), animated: !isReducedMotion });
    },
    handleScreenScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (jump.current !== undefined) return extendJump();
      // Layouts are never deleted, so groups that have left the screen are filtered out here.
      const shown = new Map([...layouts.current].filter(([label]) => labels.includes(label)));
      setActivePlacement(placementAt(nativeEvent.contentOffset.y, shown));
    },
    handlePlacementLayout: (label: string, position: number, height: number) => {
      layouts.current.set(label, { position, height });
    },
    // Only prolongs a jump already under way; momentum from the user's own swipe must not start
    // one.
    handleMomentumScrollBegin: () => {
      if (jump.current !== undefined) extendJump();
    },
    handleMomentumScrollEnd: endJump,
  };
}
