import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { Box } from '~/component-library';

interface Props {
  color: string;
  opacity: number;
  /** The center and the radius, as fractions of the parent's size. */
  x: number;
  y: number;
  radius: number;
}

/** A colored glow that fades out toward its edge, stretched over its parent. */
export function Glow({ color, opacity, x, y, radius }: Props) {
  const id = useId().replace(/\W/g, '');
  return (
    <Box style={StyleSheet.absoluteFill} pointerEvents="none">
      <Svg width="100%" height="100%" viewBox="0 0 1 1" preserveAspectRatio="none" aria-hidden>
        <Defs>
          <RadialGradient id={id} cx={x} cy={y} r={radius} gradientUnits="userSpaceOnUse">
            <Stop offset={0} stopColor={color} stopOpacity={opacity} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={1} height={1} fill={`url(#${id})`} />
      </Svg>
    </Box>
  );
}
