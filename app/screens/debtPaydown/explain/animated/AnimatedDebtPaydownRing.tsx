import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Circle } from 'react-native-svg';
import { useTheme } from '~/component-library';
import {
  DEFAULT_RING_COLOR,
  DEFAULT_RING_STROKE,
  DEFAULT_TRACK_COLOR,
} from '~/components/debtPaydown/ring/ringDefaults';
import { getCircleProps, RingFrame } from '~/components/debtPaydown/ring/ringParts';
import { useRingGeometry } from '~/components/debtPaydown/ring/useRingGeometry';
import { AnimatedCompletionCheckmark } from './AnimatedCompletionCheckmark';
import { AnimatedRingArrows } from '../../AnimatedRingArrows';

export interface AnimatedRingProps {
  /** The percentage that the arc shows when `strokeProgress` is 1. */
  percentage: number;
  strokeProgress: SharedValue<number>;
  /**
   * Draws the ring behind the arc gradually, too. By default, this ring is complete from the start.
   */
  animateTrack?: boolean;
  hasArrows?: boolean;
  children?: ReactNode;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export function AnimatedDebtPaydownRing({
  percentage,
  strokeProgress,
  animateTrack = false,
  hasArrows = false,
  children,
}: AnimatedRingProps) {
  const { color } = useTheme();
  // The arrows mark the exact end of the arc. `hasIcon` would move this end to keep a gap in the
  // ring.
  const geometry = useRingGeometry({ size: 200, strokeWidth: 18, hasIcon: !hasArrows });
  const { circumference, toDashOffset, radius, midPoint, topOffset } = geometry;
  const track = useAnimatedProps(() => ({
    strokeDashoffset: animateTrack ? circumference * (1 - strokeProgress.get()) : 0,
  }));
  const arc = useAnimatedProps(() => {
    const drawn = percentage * strokeProgress.get();
    // Hides an arc without length, which would still show its round ends.
    return { strokeDashoffset: toDashOffset(drawn), strokeOpacity: drawn > 0 ? 1 : 0 };
  });
  const circle = { ...getCircleProps(geometry), strokeDasharray: circumference };

  const drawing = (
    <AnimatedCompletionCheckmark
      isFullyPaid={percentage >= 100}
      strokeProgress={strokeProgress}
      geometry={geometry}
      successColor={color(DEFAULT_RING_COLOR)}
    >
      <AnimatedCircle {...circle} stroke={color(DEFAULT_TRACK_COLOR)} animatedProps={track} />
      <AnimatedCircle
        {...circle}
        stroke={color(DEFAULT_RING_COLOR)}
        strokeLinecap={DEFAULT_RING_STROKE}
        animatedProps={arc}
      />
    </AnimatedCompletionCheckmark>
  );
  const arrows = hasArrows && (
    <AnimatedRingArrows {...{ strokeProgress, percentage, radius, midPoint, topOffset }} />
  );
  return (
    <RingFrame geometry={geometry} drawing={drawing} overlay={arrows}>
      {children}
    </RingFrame>
  );
}
