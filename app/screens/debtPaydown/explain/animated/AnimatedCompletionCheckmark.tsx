/*
 * Adds a checkmark to the top of a progress ring once a fully paid ring has closed. A reaction on
 * the UI thread watches `strokeProgress` and informs React through `isVisible`. An effect then
 * runs two animations in turn, `scale` for the disc and `tick` for the stroke, and ends with
 * haptic feedback. The ring comes in as `children` and is masked, so that a gap surrounds the
 * disc.
 */
import { type ReactNode, useEffect, useState } from 'react';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedReaction,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Circle, G, Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { hapticFeedback, useTheme } from '~/component-library';
import { RingMask, useMaskId } from '~/components/debtPaydown/ring/ringParts';
import type { RingGeometry } from '~/components/debtPaydown/ring/useRingGeometry';

interface Props {
  isFullyPaid: boolean;
  strokeProgress: SharedValue<number>;
  geometry: RingGeometry;
  successColor: string;
  children: ReactNode;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedPath = Animated.createAnimatedComponent(Path);
/**
 * Applies to the disc and to the stroke, which follow each other, so the whole animation takes
 * 1000 ms.
 */
const DURATION = 500;

const celebrate = (): void => hapticFeedback.notificationSuccess();

export function AnimatedCompletionCheckmark({
  isFullyPaid,
  strokeProgress,
  geometry,
  successColor,
  children,
}: Props) {
  const { midPoint: x, halfStroke: y, halfIconSize, resolvedIconBorderWidth } = geometry;
  const { color, motion } = useTheme();
  const easing = motion.easing('qz-motion-easing-rise-subtle');
  const maskId = useMaskId('animatedCompletionRingClip');
  const [isVisible, setIsVisible] = useState(false);
  const scale = useSharedValue(0);
  const tick = useSharedValue(0);

  // The progress can change with every frame, but only a change of the result is sent to React. If
  // the progress falls below 1 again, the checkmark disappears.
  useAnimatedReaction(
    () => isFullyPaid && strokeProgress.get() >= 1,
    (isClosed, wasClosed) => {
      if (isClosed !== wasClosed) scheduleOnRN(setIsVisible, isClosed);
    },
  );
  useEffect(() => {
    if (!isVisible) return undefined;
    const timing = { duration: DURATION, easing };
    scale.set(withTiming(1, timing));
    tick.set(
      withDelay(
        DURATION,
        withTiming(1, timing, (isFinished) => {
          'worklet';
          // `isFinished` is false when the cleanup below interrupts the animation, so a checkmark
          // that is removed early causes no haptic feedback.
          if (isFinished) scheduleOnRN(celebrate);
        }),
      ),
    );
    // Without this reset, the next checkmark would appear complete instead of growing from
    // nothing.
    return () => {
      scale.set(0);
      tick.set(0);
    };
  }, [isVisible, easing, scale, tick]);

  const side = geometry.finalIconSize * 0.85;
  // Must exceed the length of the path, so that a single dash covers it. The two lines measure
  // about 0.42 and 0.71 of `side`: with a side of 10, the path is about 11.3 long and the dash 18.
  // An offset of 18 hides the path, and it is fully drawn when `tick` reaches about 0.63.
  const length = side * 1.8;
  // The hole is larger than the disc by the border's width, which makes the gap. With a half size
  // of 12 and a border of 3, the radii end at 12 and 9; halfway they are 6 and 4.5.
  const hole = useAnimatedProps(() => ({ r: halfIconSize * scale.get() }));
  const disc = useAnimatedProps(() => ({
    r: (halfIconSize - resolvedIconBorderWidth) * scale.get(),
  }));
  const stroke = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - tick.get()) }));

  // The ring refers to the mask only while the mask is rendered. The hole and the disc share one
  // center, so they grow together.
  return (
    <>
      {isVisible && (
        <RingMask id={maskId} geometry={geometry}>
          <AnimatedCircle cx={x} cy={y} fill="black" animatedProps={hole} />
        </RingMask>
      )}
      <G mask={isVisible ? `url(#${maskId})` : undefined}>{children}</G>
      {isVisible && (
        <G testID="debt-paydown-completion-checkmark">
          <AnimatedCircle cx={x} cy={y} fill={successColor} animatedProps={disc} />
          <AnimatedPath
            d={`M${x - 0.35 * side} ${y}L${x - 0.05 * side} ${y + 0.3 * side}L${x + 0.4 * side} ${y - 0.25 * side}`}
            stroke={color('qz-color-icon-inverse')}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeDasharray={length}
            fill="none"
            animatedProps={stroke}
          />
        </G>
      )}
    </>
  );
}
