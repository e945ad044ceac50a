/*
 * Draws a single layer of a card stack and moves it between three resting places. The `place` prop
 * picks an offset, a scale and an opacity from a table, and the animated style heads for those
 * numbers whenever they change. The outer box decides what lies on top and what can be reached,
 * while the inner one carries the movement and reports its layout.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';
import { Box, BoxAnimated, useInertRef } from '~/component-library';

export const PEEK_LIFT = 15;
export const PEEK_SCALE = 0.9;
export const FADE = { duration: 300 };
export const SPRING = { stiffness: 230, damping: 22, mass: 1 };
export const RADIUS = 'qz-dimension-border-radius-large';

/**
 * When `next` becomes `top`, the card rises by 15, grows from 0.9 to full size and fades in.
 */
const PLACES = {
  leaving: { x: 300, y: 30, scale: 1, opacity: 0 },
  top: { x: 0, y: 0, scale: 1, opacity: 1 },
  next: { x: 0, y: PEEK_LIFT, scale: PEEK_SCALE, opacity: 0 },
};

interface Props {
  place: keyof typeof PLACES;
  contents: ReactNode;
  onCardLayout: (event: LayoutChangeEvent) => void;
}

/** A layer of the stack. Only the top card can be reached by touch, keyboard or screen reader. */
export function CardStackCard({ place, contents, onCardLayout }: Props) {
  const { x, y, scale, opacity } = PLACES[place];
  // A leaving card loses touch at once, although it is still visible in flight.
  const isTop = place === 'top';
  const cardStyle = useAnimatedStyle(() => ({
    opacity: withTiming(opacity, FADE),
    transform: [
      { translateX: withSpring(x, SPRING) },
      { translateY: withSpring(y, SPRING) },
      { scale: withSpring(scale, SPRING) },
    ],
  }));
  // The leaving card has the higher z-index, so it flies over the new top card. Shadow and
  // clipping sit on separate boxes, because on iOS clipping would cut off a view's own shadow.
  return (
    <Box
      ref={useInertRef(!isTop)}
      position="absolute"
      top={0}
      left={0}
      right={0}
      zIndex={place === 'leaving' ? 3 : 2}
      pointerEvents={isTop ? 'auto' : 'none'}
      aria-hidden={!isTop}
      importantForAccessibility={isTop ? 'auto' : 'no-hide-descendants'}
    >
      <BoxAnimated
        style={cardStyle}
        shadow="shadow03"
        borderRadius={RADIUS}
        onLayout={onCardLayout}
      >
        <Box borderRadius={RADIUS} overflow="hidden" backgroundColor="qz-color-fill-accent">
          {contents}
        </Box>
      </BoxAnimated>
    </Box>
  );
}
