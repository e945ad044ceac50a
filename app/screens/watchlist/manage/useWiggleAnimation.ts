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

/** Says that a card can be moved. */
export function useWiggleAnimation(isWiggling: boolean) {
  const angle = useSharedValue(0);
  const isOn = !useReducedMotion() && isWiggling;
  useEffect(() => {
    // A few swings say it: what keeps moving is hard to read and to hit.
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
