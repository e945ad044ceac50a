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
 * Selects the chip of the group to which the user has scrolled. Ignores groups that are not in
 * `labels`, because they are no longer on the screen.
 */
export function useTrackActivePlacementOnScroll(labels: readonly string[]) {
  const isReducedMotion = useReducedMotion();
  const [activePlacement, setActivePlacement] = useState(ALL);
  const scrollRef = useRef<ScrollViewInstance>(null);
  const layouts = useRef<Layouts>(new Map());
  /**
   * Set while the list scrolls to the group of a tapped chip, so that no other chip is selected on
   * the way. Cleared early if the distance to `target` grows, because the user is then scrolling.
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
     * Forgets the distance that was measured at the tap on the chip, because the list may have
     * moved since then.
     */
    handleMomentumScrollBegin: () => {
      if (jump.current) jump.current.distance = Infinity;
    },
    handleMomentumScrollEnd: () => {
      jump.current = undefined;
    },
  };
}
