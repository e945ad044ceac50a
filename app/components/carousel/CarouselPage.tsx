import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box, BoxAnimated, useInertRef } from '~/component-library';

/** A worklet that positions a page. `offset` is the distance from the current page, in pages. */
export type PlacePage = (offset: number) => Pick<ViewStyle, 'transform' | 'opacity'>;

interface Props {
  slot: number;
  /** The number of rendered pages if the carousel is endless, otherwise null. */
  ring: number | null;
  position: SharedValue<number>;
  /** The distance from the start of one page to the start of the next, in px. */
  step: number;
  placePage: PlacePage | undefined;
  isInFront: boolean;
  children: ReactNode;
}

/**
 * A page of a carousel. Only the current page can be pressed, focused or read by a screen reader.
 */
export function CarouselPage({
  slot,
  ring,
  position,
  step,
  placePage,
  isInFront,
  children,
}: Props) {
  const style = useAnimatedStyle(() => {
    const ahead = slot - position.get();
    const offset = ring ? ahead - ring * Math.round(ahead / ring) : ahead;
    return placePage?.(offset) ?? { transform: [{ translateX: offset * step }] };
  });
  return (
    <BoxAnimated
      position="absolute"
      width="100%"
      height="100%"
      pointerEvents="box-none"
      style={style}
    >
      <Box
        ref={useInertRef(!isInFront)}
        collapsable={false}
        flex={1}
        pointerEvents={isInFront ? 'auto' : 'none'}
        importantForAccessibility={isInFront ? 'auto' : 'no-hide-descendants'}
      >
        {children}
      </Box>
    </BoxAnimated>
  );
}
