import type { ViewStyle } from 'react-native';
import { useReducedMotion } from '../media/useReducedMotion';
import { Box, type BoxProps } from '../primitives/Box';
import { BoxAnimated } from '../primitives/BoxAnimated';

export interface SkeletonBoxProps extends Omit<BoxProps, 'opacity'> {
  /** Gives the box this fixed opacity, so that it does not pulse. */
  opacity?: number | undefined;
}

// Uses a CSS animation, because a JavaScript animation would stutter while the app is busy loading.
const PULSE = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
  animationDuration: 800,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/**
 * A box that pulses in place of content that is still loading. It does not pulse if the device is
 * set to reduced motion.
 */
export function SkeletonBox({ opacity, backgroundColor, color, style, ...box }: SkeletonBoxProps) {
  const isReducedMotion = useReducedMotion();
  const fill = backgroundColor ?? color ?? 'qz-component-skeletonLoader-default';
  if (opacity !== undefined || isReducedMotion) {
    return <Box {...box} backgroundColor={fill} style={[style, { opacity: opacity ?? 1 }]} />;
  }
  return <BoxAnimated {...box} backgroundColor={fill} style={[style, PULSE as ViewStyle]} />;
}
