import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Svg, { Defs, Ellipse, G, RadialGradient, Stop } from 'react-native-svg';
import { Box, useTheme } from '~/component-library';

/**
 * The opacity of the glow, in equal steps from its center to its edge. Replaces a blur filter,
 * because Android blurs by only a few pixels.
 */
const OPACITIES = [0.517, 0.493, 0.425, 0.32, 0.202, 0.102, 0.039, 0.01, 0];

export const WeeklyReviewBackgroundGradient = memo(function WeeklyReviewBackgroundGradient() {
  const { width, height } = useWindowDimensions();
  const fill = useTheme().colorScheme === 'dark' ? '#5F4636' : '#F8D7C2';
  return (
    <Box style={StyleSheet.absoluteFill} overflow="hidden" pointerEvents="none" aria-hidden>
      <Svg width={width} height={height}>
        <Defs>
          <RadialGradient id="weeklyReviewGlow">
            {OPACITIES.map((opacity, step) => (
              <Stop
                key={step}
                offset={step / (OPACITIES.length - 1)}
                stopColor={fill}
                stopOpacity={opacity}
              />
            ))}
          </RadialGradient>
        </Defs>
        <G transform={`translate(${width / 2 + 1} ${height / 2 - 4}) rotate(-16)`}>
          <Ellipse rx={257} ry={292} fill="url(#weeklyReviewGlow)" />
        </G>
      </Svg>
    </Box>
  );
});
