import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { useReducedMotion } from '~/component-library';

export const ALL = 'All';

const TOP_ZONE = 10;
const ROOM_ABOVE = 12;

type Layouts = Map<string, { position: number; height: number }>;

function placementAt(offset: number, layouts: Layouts): string {
  let nearest = { label: ALL, distance: Infinity };
  for (const [label, { position, height }] of layouts) {
    const distance = Math.abs(position + height / 8 - offset);
    if (distance < nearest.distance) nearest = { label, distance };
  }
  return offset <= TOP_ZONE ? ALL : nearest.label;
}

/**
 * Selects the chip of the group that is visible. `labels` are the groups on the screen, so that a
 * removed group is never selected.
 */
export function useTrackActivePlacementOnScroll(labels: readonly string[]) {
  const isReducedMotion = useReducedMotion();
  const [activePlacement, setActivePlacement] = useState(ALL);
  const scrollRef = useRef<ScrollViewInstance>(null);
  const layouts = useRef<Layouts>(new Map());
  /**
   * The automatic scroll after a tap on a chip: its target, and the smallest distance to the target
   * so far. Browsers do not report its end. So once the distance grows, the user must be scrolling
   * instead.
   */
  const jump = useRef<{ target: number; distance: number }>(undefined);
  const offset = useRef(0);

  return {
    activePlacement,
    scrollRef,
    scrollToPlacement: (label: string) => {
      setActivePlacement(label);
      const top = label === ALL ? 0 : layouts.current.get(label)?.position;
      if (top === undefined) return;
      const target = Math.max(0, top - ROOM_ABOVE);
      if (!isReducedMotion) jump.current = { target, distance: Math.abs(target - offset.current) };
      scrollRef.current?.scrollTo({ y: target, animated: !isReducedMotion });
    },
    handleScreenScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
      if (jump.current) {
        const distance = Math.abs(jump.current.target - offset.current);
        if (distance <= jump.current.distance + 1) {
          jump.current.distance = Math.min(distance, jump.current.distance);
          return;
        }
        jump.current = undefined;
      }
      const shown = new Map([...layouts.current].filter(([label]) => labels.includes(label)));
      setActivePlacement(placementAt(offset.current, shown));
    },
    handlePlacementLayout: (label: string, position: number, height: number) => {
      layouts.current.set(label, { position, height });
    },
    /**
     * Discards the distance that was measured when the user tapped the chip. The list may have
     * moved farther away after the tap, which would look like scrolling by the user.
     */
    handleMomentumScrollBegin: () => {
      if (jump.current) jump.current.distance = Infinity;
    },
    handleMomentumScrollEnd: () => {
      jump.current = undefined;
    },
  };
}
