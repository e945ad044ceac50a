import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { Box, useReducedMotion, type BoxProps } from '~/component-library';
import { Sheet } from './ink';

export interface SceneLayer {
  drawing: ReactNode;
  /**
   * The layer's offset in px and its scale when the animation starts. If missing, the layer is not
   * animated.
   */
  from?: { x?: number; y?: number; scale?: number };
  /** The start and the end of the movement, as fractions of the scene's duration. */
  during?: readonly [number, number];
}

export interface SceneProps extends Omit<BoxProps, 'children'> {
  /** Change this number to play the scene again. */
  playCount?: number | undefined;
  onFinish?: (() => void) | undefined;
}

const SCENE_MS = 2100;

function Layer({
  drawing,
  from,
  during = [0, 1],
  time,
  viewBox,
}: SceneLayer & { time: SharedValue<number>; viewBox: string | undefined }) {
  const style = useAnimatedStyle(() => {
    if (!from) return {};
    const left = (1 - interpolate(time.get(), during, [0, 1], 'clamp')) ** 3;
    const { x = 0, y = 0, scale = 1 } = from;
    return {
      opacity: 1 - left,
      transform: [
        { translateX: x * left },
        { translateY: y * left },
        { scale: 1 + (scale - 1) * left },
      ],
    };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Sheet viewBox={viewBox}>{drawing}</Sheet>
    </Animated.View>
  );
}

/**
 * A drawing whose layers appear one after the other. With reduced motion, they all appear at once.
 */
export function Scene({
  layers,
  viewBox,
  playCount = 0,
  onFinish,
  ...box
}: SceneProps & { layers: readonly SceneLayer[]; viewBox?: string }) {
  const isStill = useReducedMotion();
  const time = useSharedValue(isStill ? 1 : 0);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    time.set(isStill ? 1 : 0);
    if (!isStill) time.set(withTiming(1, { duration: SCENE_MS, easing: Easing.linear }));
    const timer = setTimeout(finish, isStill ? 0 : SCENE_MS);
    return () => clearTimeout(timer);
  }, [isStill, playCount, time]);

  return (
    <Box pointerEvents="none" {...box}>
      {layers.map((layer, index) => (
        <Layer key={index} {...layer} time={time} viewBox={viewBox} />
      ))}
    </Box>
  );
}
