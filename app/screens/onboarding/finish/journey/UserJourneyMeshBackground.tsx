/*
 * Fills its parent with a page color and a faint grid of slightly bent lines.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box, useTheme } from '~/component-library';

/**
 * Each round adds one horizontal and one vertical curve, at -10, 0, 10 and so on up to 110. A
 * control point 9 away bends the middle by half of that, 4.5.
 */
const MESH = Array.from({ length: 13 }, (_, line) => {
  const at = line * 10 - 10;
  return `M0 ${at}Q50 ${at + 9} 100 ${at}M${at} 0Q${at + 7} 50 ${at} 100`;
}).join('');

export const UserJourneyMeshBackground = () => (
  <Box style={StyleSheet.absoluteFill} backgroundColor="qz-color-surface-subtle">
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden>
      <Path
        d={MESH}
        fill="none"
        strokeWidth={0.15}
        stroke={useTheme().color('qz-color-fill-accent')}
      />
    </Svg>
  </Box>
);
