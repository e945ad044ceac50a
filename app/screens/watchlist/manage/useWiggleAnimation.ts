import { useEffect } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useReducedMotion } from '~/component-library';

const DEGREES = 0.8;
const SWING = { duration: 140 };

/** Returns an animation that shows that a card can be moved. */
export function useWiggleAnimation(isWiggling: boolean) {
  const angle = useSharedValue(0);
  const isOn = !useReducedMotion() && isWiggling;
  useEffect(() => {
    // Stops after a few swings, because a moving card is hard to read and to press.
    angle.set(
      isOn
        ? withSequence(
            withRepeat(withSequence(withTiming(DEGREES, SWING), withTiming(-DEGREES, SWING)), 4),
            withTiming(0, SWING),
          )
        : 0,
    );
    return () => cancelAnimation(angle);
  }, [angle, isOn]);
  return useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
}
