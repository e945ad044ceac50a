import type { ViewStyle } from 'react-native';
import { useReducedMotion } from '../media/useReducedMotion';
import { Box, type BoxProps } from '../primitives/Box';
import { BoxAnimated } from '../primitives/BoxAnimated';

export interface SkeletonBoxProps extends Omit<BoxProps, 'opacity'> {
  /** Holds the box still at this opacity. */
  opacity?: number | undefined;
}

// Declared rather than driven: dozens of them pulse while the app is busy loading, and it costs
// neither the app nor the interface thread a single step.
const PULSE = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
  animationDuration: 800,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/** Stands in for something that is still loading. */
export function SkeletonBox({ opacity, backgroundColor, color, style, ...box }: SkeletonBoxProps) {
  const isStill = useReducedMotion();
  const fill = backgroundColor ?? color ?? 'qz-component-skeletonLoader-default';
  if (opacity !== undefined || isStill) {
    return <Box {...box} backgroundColor={fill} style={[style, { opacity: opacity ?? 1 }]} />;
  }
  return <BoxAnimated {...box} backgroundColor={fill} style={[style, PULSE as ViewStyle]} />;
}
