/*
 * Draws the notes under the slider: an animated hint at the thumb's opening position and a line
 * with the total. One flag, `userHasInteracted`, drives both, so the hint fades out before the
 * total fades in. The hint is positioned absolutely and lies over the total's place, so swapping
 * them does not change the layout.
 */
import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Box, BoxAnimated, Icon, Text, useReducedMotion } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * In ms. The first swing covers 8 px in 500 ms and each later one covers 16 px in 1000 ms, so the
 * average speed stays the same.
 */
const DURATIONS = { fadeIn: 500, fadeOut: 200, wiggleOut: 500, wiggleIn: 1000 };
/**
 * Distances in px: the hint starts 25 px too low and rises into place, then swings 8 px to either
 * side.
 */
const [RISE, SWING] = [25, 8];
const HINT_WIDTH = 96;
const CHEVRON = 32;

interface Props {
  totalAmountToAllocateCents: number;
  userHasInteracted: boolean;
  thumbInitialPosition: number | undefined;
  sliderWidth: number;
}

interface HintProps {
  thumb: number;
  sliderWidth: number;
  isDone: boolean;
}

/**
 * The upper bound is applied last, so a negative `max` wins over 0.
 */
const clamp = (value: number, max: number): number => Math.min(Math.max(value, 0), max);

/**
 * A hint that points to the slider's thumb. Near an end of the slider, the hint does not extend
 * beyond it.
 */
function InteractionHint({ thumb, sliderWidth, isDone }: HintProps) {
  // Centres the hint on the thumb, then keeps it within the slider. With a width of 327 and the
  // thumb at 300, 252 is limited to 231.
  const left = Math.floor(clamp(thumb - HINT_WIDTH / 2, sliderWidth - HINT_WIDTH));
  // Moves the chevron inside the hint to make up for that limit. In the same example it is 300 -
  // 231 - 16 = 53, which puts the chevron's centre at 300 again.
  const point = clamp(thumb - left - CHEVRON / 2, HINT_WIDTH - CHEVRON);
  const isStill = useReducedMotion();
  // With reduced motion, the hint starts in its final place and fully visible, because the effect
  // below then skips the entrance.
  const opacity = useSharedValue(isStill ? 1 : 0);
  const rise = useSharedValue(isStill ? 0 : RISE);
  const swing = useSharedValue(0);

  useEffect(() => {
    // Tested before `isStill`, so that the hint also disappears for users with reduced motion.
    if (isDone) {
      opacity.set(withTiming(0, { duration: DURATIONS.fadeOut }));
      return undefined;
    }
    if (isStill) return undefined;
    opacity.set(withTiming(1, { duration: DURATIONS.fadeIn }));
    rise.set(withTiming(0, { duration: DURATIONS.fadeIn }));
    // Waits for the fade-in, moves to the left once, then swings between -8 and 8. The -1 repeats
    // without end, and `true` reverses the direction each time.
    swing.set(
      withDelay(
        DURATIONS.fadeIn,
        withSequence(
          withTiming(-SWING, { duration: DURATIONS.wiggleOut }),
          withRepeat(
            withTiming(SWING, { duration: DURATIONS.wiggleIn, easing: Easing.linear }),
            -1,
            true,
          ),
        ),
      ),
    );
    // The endless swing must be stopped here, both on unmount and when `isDone` changes. The other
    // two animations end by themselves.
    return () => cancelAnimation(swing);
  }, [isDone, isStill, opacity, rise, swing]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: swing.get() }, { translateY: rise.get() }],
  }));

  return (
    <BoxAnimated
      position="absolute"
      width={HINT_WIDTH}
      pointerEvents="none"
      style={[{ left }, motion]}
    >
      <Box style={{ marginLeft: point }}>
        <Icon name="chevronUp" size={CHEVRON} color="qz-color-icon-subtle" />
      </Box>
      <Text.CaptionRegular align="center" color="qz-color-text-subtle">
        slide to adjust
      </Text.CaptionRegular>
    </BoxAnimated>
  );
}

function TotalReminder({ total, isShown }: { total: number; isShown: boolean }) {
  // The delay equals the hint's fade-out time, so the two texts do not overlap. Hiding the total
  // is immediate.
  const fading = useAnimatedStyle(() => ({
    opacity: isShown
      ? withDelay(DURATIONS.fadeOut, withTiming(1, { duration: DURATIONS.fadeIn }))
      : 0,
  }));
  return (
    <BoxAnimated mt={2} style={fading}>
      <Text.CaptionRegular align="center" color="qz-color-text-subtle">
        Total: {formatWholeAmount(total)}
      </Text.CaptionRegular>
    </BoxAnimated>
  );
}

/**
 * Shows a hint to move the slider. Once the user has moved it, the total amount replaces the hint.
 */
export function Annotations({
  totalAmountToAllocateCents,
  userHasInteracted,
  thumbInitialPosition,
  sliderWidth,
}: Props) {
  // The minimum height reserves room for the hint, which takes up no space itself and is added
  // only once the thumb's position is known.
  return (
    <Box minHeight={56} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
      <TotalReminder total={totalAmountToAllocateCents} isShown={userHasInteracted} />
      {thumbInitialPosition !== undefined && (
        <InteractionHint
          thumb={thumbInitialPosition}
          sliderWidth={sliderWidth}
          isDone={userHasInteracted}
        />
      )}
    </Box>
  );
}
