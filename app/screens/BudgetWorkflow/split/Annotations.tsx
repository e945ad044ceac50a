/*
 * Shows a caption by a slider: first a hint under the thumb, then the total once the user has
 * slid. Both hang on the same flag, and their timings are matched so that the hint is gone before
 * the total appears. The hint is positioned absolutely and takes no room in the layout.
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
 * In milliseconds.
 */
const DURATIONS = { fadeIn: 500, fadeOut: 200, wiggleOut: 500, wiggleIn: 1000 };
const [RISE, SWING] = [25, 8];
/**
 * The centre stays a third of this, 32, inside either end. With a slider 300 wide and the thumb at
 * 0, the centre is 32 and the left edge -16; with the thumb at 300 they are 268 and 220.
 */
const HINT_WIDTH = 96;

interface Props {
  totalAmountToAllocateCents: number;
  userHasInteracted: boolean;
  /**
   * While this is undefined the hint is not mounted, so it does not start its animation in the
   * wrong place.
   */
  thumbInitialPosition: number | undefined;
  sliderWidth: number;
}

function InteractionHint({ left, isDone }: { left: number; isDone: boolean }) {
  const isStill = useReducedMotion();
  // With reduced motion the hint starts visible and in its final place, as no entrance will
  // follow.
  const opacity = useSharedValue(isStill ? 1 : 0);
  const rise = useSharedValue(isStill ? 0 : RISE);
  const swing = useSharedValue(0);

  useEffect(() => {
    // Tested before reduced motion, since the hint has to go in either case.
    if (isDone) {
      opacity.set(withTiming(0, { duration: DURATIONS.fadeOut }));
      return undefined;
    }
    if (isStill) return undefined;
    opacity.set(withTiming(1, { duration: DURATIONS.fadeIn }));
    rise.set(withTiming(0, { duration: DURATIONS.fadeIn }));
    // Waits for the fade-in, moves to -8 in 500 ms, then swings between -8 and 8 at 1000 ms a
    // pass. The -1 repeats it without end and the true reverses each pass, so it does not jump
    // back.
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
    // Stops the endless swing when the hint is done or unmounted.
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
      alignItems="center"
      pointerEvents="none"
      style={[{ left }, motion]}
    >
      <Icon name="chevronUp" size={32} color="qz-color-icon-subtle" />
      <Text.CaptionRegular align="center" color="qz-color-text-subtle">
        slide to adjust
      </Text.CaptionRegular>
    </BoxAnimated>
  );
}

function TotalReminder({ total, isShown }: { total: number; isShown: boolean }) {
  // The 200 ms delay is the hint's fade-out, so the total is fully visible after 700 ms.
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

/** A hint to slide until the user has; from then on the total. */
export function Annotations({
  totalAmountToAllocateCents,
  userHasInteracted,
  thumbInitialPosition,
  sliderWidth,
}: Props) {
  // Under a thumb at either end it would reach over the screen's edge.
  const centre = Math.min(
    Math.max(thumbInitialPosition ?? 0, HINT_WIDTH / 3),
    sliderWidth - HINT_WIDTH / 3,
  );
  return (
    <Box minHeight={56} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
      <TotalReminder total={totalAmountToAllocateCents} isShown={userHasInteracted} />
      {thumbInitialPosition !== undefined && (
        <InteractionHint left={Math.floor(centre - HINT_WIDTH / 2)} isDone={userHasInteracted} />
      )}
    </Box>
  );
}
