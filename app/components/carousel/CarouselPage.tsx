import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box, BoxAnimated, useInertRef } from '~/component-library';

/** A worklet that places a page by how many pages it stands from the front. */
export type PlacePage = (offset: number) => Pick<ViewStyle, 'transform' | 'opacity'>;

interface Props {
  slot: number;
  /** How many slots make a full round; null where the pages have two ends. */
  ring: number | null;
  position: SharedValue<number>;
  /** From one page to the next, in px. */
  step: number;
  placePage: PlacePage | undefined;
  isInFront: boolean;
  children: ReactNode;
}

/** Only the page in front takes presses, keys and the screen reader. */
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
