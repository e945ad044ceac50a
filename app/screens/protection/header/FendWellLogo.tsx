/*
 * Draws a shield whose filled part grows upward with `percent`. The box has the filled color, an
 * animated block covers its top with the unfilled color, and an SVG mask hides both outside the
 * shield. A change of `percent` only moves the edge between the two colors.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box, useReducedMotion, useTheme } from '~/component-library';

const WIDTH = 53;
const HEIGHT = 60;
const DURATION_MS = 1200;
const SHIELD =
  'M26.5 1.5C34 7 42 9.5 51.5 10V27C51.5 42 42 53 26.5 58.5C11 53 1.5 42 1.5 27V10C11 9.5 19 7 26.5 1.5Z';
// Covers everything outside the shield. Extends 1 px beyond the logo, because the fill colors would
// otherwise show as a thin line at the edge.
const MASK = `M-1 -1H${WIDTH + 1}V${HEIGHT + 1}H-1Z${SHIELD}`;
/**
 * Shifts the drawing by the same 1 px as the origin of its view box, so the shield stays aligned
 * with the fill.
 */
const OVERHANG = { top: -1, left: -1 };

/** A shield that fills from below. */
export function FendWellLogo({ percent }: { percent: number }) {
  const { color } = useTheme();
  const isReducedMotion = useReducedMotion();
  // The height of the block at the top: 62 percent gives 60 * 38 / 100 = 22.8, and 100 percent
  // gives 0.
  const unfilled = (HEIGHT * (100 - percent)) / 100;
  // Created once, at the first height, so the shield does not animate when it mounts.
  const [height] = useState(() => new Animated.Value(unfilled));

  useEffect(() => {
    // Height is a layout property, which the native driver cannot animate.
    const animation = Animated.timing(height, {
      toValue: unfilled,
      duration: isReducedMotion ? 0 : DURATION_MS,
      easing: (way) => Easing.ease(way),
      useNativeDriver: false,
    });
    animation.start();
    // Stopping keeps the current height, so the next animation continues from there.
    return () => animation.stop();
  }, [height, unfilled, isReducedMotion]);

  return (
    <Box width={WIDTH} height={HEIGHT} color="qz-color-fill-bold" aria-hidden>
      <Animated.View style={{ height, backgroundColor: color('qz-color-fill-accent') }} />
      <Box position="absolute" style={OVERHANG}>
        <Svg width={WIDTH + 2} height={HEIGHT + 2} viewBox={`-1 -1 ${WIDTH + 2} ${HEIGHT + 2}`}>
          <Path d={MASK} fillRule="evenodd" fill={color('qz-color-fill-default')} />
          <Path
            d={SHIELD}
            fill="none"
            stroke={color('qz-color-border-bold')}
            strokeWidth={2}
            strokeLinejoin="round"
          />
        </Svg>
      </Box>
    </Box>
  );
}
