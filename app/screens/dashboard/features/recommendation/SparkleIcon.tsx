/*
 * Draws a large steady star and, while the icon is visible, two small ones that fade in one after
 * the other and fade out together, over and over. Each star is a separate `Svg` with the same 25
 * by 24 coordinates, so the stacked layers line up.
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
import { Polygon, Svg } from 'react-native-svg';
import { Box, BoxAnimated } from '~/component-library';

interface StarProps {
  x: number;
  y: number;
  reach: number;
  waist: number;
}

const FADE = { duration: 250, easing: Easing.in(Easing.ease) };

/** The time from the start of each cycle until the small stars begin to fade out together. */
const LIT_UNTIL_MS = 800;

/**
 * Goes clockwise from the top, taking a tip at `reach` and an inner corner at `waist` in turn. The
 * large star begins with 16,5 and 18.5,11.
 */
function Star({ x, y, reach, waist }: StarProps) {
  const corners = [
    [x, y - reach],
    [x + waist, y - waist],
    [x + reach, y],
    [x + waist, y + waist],
    [x, y + reach],
    [x - waist, y + waist],
    [x - reach, y],
    [x - waist, y - waist],
  ];
  return (
    <Svg width={25} height={24} viewBox="0 0 25 24">
      <Polygon points={corners.join(' ')} fill="#5964C2" />
    </Svg>
  );
}

/**
 * A cycle lasts 1050 ms whatever `after` is, which keeps the stars in step. With `after` = 100,
 * the star is lit at 350, waits 450 ms and fades out from 800 to 1050. `after` must not exceed
 * 550, or the wait would be negative.
 */
function Twinkle({ after, ...star }: StarProps & { after: number }) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    const fadeIn = withDelay(after, withTiming(1, FADE));
    const fadeOut = withDelay(LIT_UNTIL_MS - after - FADE.duration, withTiming(0, FADE));
    opacity.set(withRepeat(withSequence(fadeIn, fadeOut), -1));
    return () => cancelAnimation(opacity);
  }, [after, opacity]);
  return (
    <BoxAnimated position="absolute" style={useAnimatedStyle(() => ({ opacity: opacity.get() }))}>
      <Star {...star} />
    </BoxAnimated>
  );
}

/** Shows the small stars only while `isVisible` is true, because their animation never ends. */
export const SparkleIcon = ({ isVisible }: { isVisible: boolean }) => (
  <Box width={25} height={24}>
    <Star x={16} y={13.5} reach={8.5} waist={2.5} />
    {isVisible && (
      <>
        <Twinkle x={6} y={6.5} reach={5.5} waist={1.375} after={100} />
        <Twinkle x={6} y={19.5} reach={3.5} waist={0.875} after={450} />
      </>
    )}
  </Box>
);
