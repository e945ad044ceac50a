import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type WithTimingConfig,
} from 'react-native-reanimated';
import { Row } from '../primitives/Row';
import { useTheme } from '../theme/useTheme';
import type { ProgressVariant } from './progressVariantConfig';
import { progressVariantConfig } from './progressVariantConfig';

export interface AnimatedProgressBarProps {
  variant: ProgressVariant;
  /** If absent, the bar stays empty until `forceComplete` is true. */
  durationInSeconds?: number | undefined;
  /** The percentage at which the fill stops. */
  maxPercent?: number | undefined;
  /** Changes have no effect once the bar is visible. */
  easing?: WithTimingConfig['easing'];
  forceComplete?: boolean | undefined;
}

const GAP = 3;

/**
 * A bar that fills gradually within `durationInSeconds`. The animation runs on the UI thread,
 * because the JavaScript thread may be busy while the user waits.
 */
export function AnimatedProgressBar({
  variant,
  durationInSeconds,
  maxPercent = 100,
  easing = Easing.ease,
  forceComplete = false,
}: AnimatedProgressBarProps) {
  const { color, borderRadius } = useTheme();
  const colors = progressVariantConfig[variant];
  const [curve] = useState(() => easing);
  const fraction = useSharedValue(0);

  const fill = useEffectEvent((duration: number, target: number) => {
    // A completed bar must not shrink again.
    if (!forceComplete) fraction.set(withTiming(target, { duration, easing: curve }));
  });

  useEffect(() => {
    if (durationInSeconds) fill(durationInSeconds * 1000, maxPercent / 100);
  }, [durationInSeconds, maxPercent]);

  useEffect(() => {
    if (forceComplete) fraction.set(1);
  }, [forceComplete, fraction]);

  const radius = borderRadius('qz-dimension-border-radius-round');
  const filled = useAnimatedStyle(() => {
    const end = fraction.get() === 1 ? radius : 0;
    return {
      width: `${fraction.get() * 100}%`,
      borderTopRightRadius: end,
      borderBottomRightRadius: end,
    };
  });
  const track = useAnimatedStyle(() => {
    const start = fraction.get() === 0 ? radius : 0;
    return {
      marginLeft: fraction.get() === 0 || fraction.get() === 1 ? 0 : GAP,
      borderTopLeftRadius: start,
      borderBottomLeftRadius: start,
    };
  });

  return (
    <Row alignItems="center">
      <Animated.View
        style={[
          styles.filled,
          {
            backgroundColor: color(colors.bar),
            borderTopLeftRadius: radius,
            borderBottomLeftRadius: radius,
          },
          filled,
        ]}
      />
      <Animated.View
        style={[
          styles.track,
          {
            backgroundColor: color(colors.track),
            borderTopRightRadius: radius,
            borderBottomRightRadius: radius,
          },
          track,
        ]}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  filled: { height: 6, maxWidth: '100%', flexShrink: 1 },
  track: { height: 6, flex: 1, overflow: 'hidden' },
});
