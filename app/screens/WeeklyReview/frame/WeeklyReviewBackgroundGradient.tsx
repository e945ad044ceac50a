/*
 * Draws a blurred, softly coloured shape in the middle of the window as a backdrop. It takes no
 * touches and is hidden from screen readers.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Svg, { Defs, FeGaussianBlur, Filter, G, Path } from 'react-native-svg';
import { Box, useTheme } from '~/component-library';

const BLOB =
  'M124.828 229.633C177.408 194.876 237.481 230.11 260.945 252.072C283.53 273.211 304.891 323.208 304.891 323.208C309.169 364.267 304.813 454.31 253.167 486.011C188.609 525.638 145.44 475.985 121.328 459.753C85.5489 435.666 70.9002 389.571 67.6593 359.97C64.8073 331.006 72.2484 264.389 124.828 229.633Z';
/**
 * The point of BLOB that is moved to the middle of the window: at a width of 400, the shift is 200
 * − 186.98815 = 13.01185. It must change together with the path.
 */
const CENTRE = { x: 186.98815, y: 360.257 };

/**
 * Without props, memo spares it the parent's renders; a new window size or theme still redraws it.
 */
export const WeeklyReviewBackgroundGradient = memo(function WeeklyReviewBackgroundGradient() {
  const { width, height } = useWindowDimensions();
  const fill = useTheme().colorScheme === 'dark' ? '#5F4636' : '#F8D7C2';
  // The filter's area is three times the shape's box each way, because a blur is cut off hard at
  // the edge of that area.
  return (
    <Box style={StyleSheet.absoluteFill} overflow="hidden" pointerEvents="none" aria-hidden>
      <Svg width={width} height={height}>
        <Defs>
          <Filter id="weeklyReviewBlur" x="-100%" y="-100%" width="300%" height="300%">
            <FeGaussianBlur stdDeviation={62} />
          </Filter>
        </Defs>
        <G transform={`translate(${width / 2 - CENTRE.x} ${height / 2 - CENTRE.y})`}>
          <Path d={BLOB} fill={fill} opacity={0.56} filter="url(#weeklyReviewBlur)" />
        </G>
      </Svg>
    </Box>
  );
});
