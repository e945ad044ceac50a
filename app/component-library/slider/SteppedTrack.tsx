/*
 * Turns drags, taps, key presses and screen reader actions into stepped values and draws the thumb
 * at the result. Every input ends in `moveTo`, which snaps the wanted value, drops repeats and
 * then updates the ref, the state and the caller. Positions depend on the width that `onLayout`
 * reports, so the thumb sits at the left edge until the first layout. The component owns its
 * value: `startingValue` counts only on the first render.
 */
import { useMemo, useRef, useState } from 'react';
import { type AccessibilityActionEvent, type LayoutChangeEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useLatest } from '~/utilities/react/useLatest';
import { Box } from '../primitives/Box';
import type { ColorName } from '../tokens/ColorName';
import type { SliderColors } from './sliderStateConfig';
import { type SteppedRange, snapToStep, toFraction, toStepIndex } from './steps';
import { useSliderKeys } from './useSliderKeys';

interface Props {
  range: SteppedRange;
  startingValue: number;
  colors: Record<keyof SliderColors, ColorName>;
  isDisabled: boolean;
  onValueChange: ((value: number) => void) | undefined;
  onSlidingChange?: ((isSliding: boolean) => void) | undefined;
  accessibilityUnits: string | undefined;
  accessibilityIncrements: readonly string[] | undefined;
  accessibilityLabel: string | undefined;
  accessibilityHint: string | undefined;
  testID: string | undefined;
}

const THUMB = 20;
const TRACK = 4;
const TOUCH_HEIGHT = 44;

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }] as const;

/** A track with a thumb that follows the finger from step to step. */
export function SteppedTrack({
  range,
  startingValue,
  colors,
  isDisabled,
  onValueChange,
  onSlidingChange,
  accessibilityUnits,
  accessibilityIncrements,
  ...exposure
}: Props) {
  // The initializer runs once and also snaps, so a start of 7 in a range from 0 with step 5
  // becomes 5, and a start outside the range becomes the nearer end.
  const [value, setValue] = useState(() => snapToStep(startingValue, range));
  const [width, setWidth] = useState(0);

  // A ref, because `value` is outdated if several moves arrive before the next render.
  const current = useRef(value);
  const moveTo = (wanted: number) => {
    const next = snapToStep(wanted, range);
    // A drag sends many positions within one step. Stopping here means that `onValueChange` fires
    // only when the snapped value changes.
    if (next === current.current) return;
    current.current = next;
    setValue(next);
    onValueChange?.(next);
  };
  // A step of 0 makes the range continuous in `snapToStep`, so relative moves fall back to 1.
  // Otherwise keys and screen reader actions would not move the thumb at all.
  const moveBy = (steps: number) => moveTo(current.current + steps * (range.step || 1));
  const latest = useLatest({
    onSlidingChange,
    // The centre of the thumb travels from 10 px to `width` - 10 px. With a width of 220 and a
    // range from 0 to 100, x = 60 gives (60 - 10) / 200 = 0.25, so the value 25. The lower limit
    // of 1 prevents a division by zero, and `snapToStep` clamps positions beyond the ends.
    follow: (x: number) => {
      const fraction = (x - THUMB / 2) / Math.max(1, width - THUMB);
      moveTo(range.minimum + fraction * (range.maximum - range.minimum));
    },
  });

  // The handlers read `latest` when they run, so a new width, range or callback takes effect
  // without building a new gesture, even during a drag.
  const gesture = useMemo(() => {
    const follow = ({ x }: { x: number }) => latest.current.follow(x);
    const drag = Gesture.Pan()
      .runOnJS(true)
      .enabled(!isDisabled)
      // Ignores vertical drags, so that the user can still scroll the page when a drag begins on
      // the slider.
      .activeOffsetX([-4, 4])
      .failOffsetY([-12, 12])
      .onStart(() => latest.current.onSlidingChange?.(true))
      .onUpdate(follow)
      .onFinalize(() => latest.current.onSlidingChange?.(false));
    const tap = Gesture.Tap().runOnJS(true).enabled(!isDisabled).onEnd(follow);
    // The drag has priority, and the tap counts only after the drag has failed, as it does when
    // the finger lifts without moving.
    return Gesture.Exclusive(drag, tap);
  }, [isDisabled, latest]);

  const keys = useSliderKeys({ isDisabled, range, moveBy, moveTo });
  const fraction = toFraction(value, range);
  // The left edge of the thumb, the reverse of `follow`: with a width of 220, the fraction 0.25
  // gives 50, which puts the centre back at 60. The colored part ends at that centre.
  const filled = fraction * Math.max(0, width - THUMB);
  // The text for the step wins over the units. If neither exists, the text stays undefined and
  // only the number describes the value.
  const spoken =
    accessibilityIncrements?.[toStepIndex(value, range)] ??
    (accessibilityUnits ? `${value} ${accessibilityUnits}` : undefined);

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Box
        {...exposure}
        {...keys}
        accessible
        accessibilityRole="adjustable"
        accessibilityState={{ disabled: isDisabled }}
        accessibilityValue={{ min: range.minimum, max: range.maximum, now: value, text: spoken }}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) => {
          // The gesture's `enabled` flag does not cover accessibility actions, so they need their
          // own check.
          if (!isDisabled) moveBy(nativeEvent.actionName === 'increment' ? 1 : -1);
        }}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}
        height={TOUCH_HEIGHT}
        justifyContent="center"
      >
        <Box
          height={TRACK}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={colors.maximumTrackTintColor}
        />
        <Box
          position="absolute"
          left={0}
          height={TRACK}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={colors.minimumTrackTintColor}
          style={{ width: filled + THUMB / 2 }}
        />
        <Box
          position="absolute"
          width={THUMB}
          height={THUMB}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={colors.thumbTintColor}
          shadow={colors.maximumTrackTintColor === 'transparent' ? 'shadow12' : undefined}
          style={{ left: filled }}
        />
      </Box>
    </GestureDetector>
  );
}
