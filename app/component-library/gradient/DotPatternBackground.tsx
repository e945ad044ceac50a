import { useId } from 'react';
import { Circle, Defs, Pattern, Rect, Svg } from 'react-native-svg';
import { Box, type BoxProps } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';

export interface DotPatternBackgroundProps extends Omit<BoxProps, 'children'> {
  /** In px. */
  width: number;
  height: number;
}

/**
 * A dotted area, for example a bar of a chart. The color behind the area remains visible between
 * the dots.
 */
export function DotPatternBackground({ width, height, ...box }: DotPatternBackgroundProps) {
  const { color } = useTheme();
  // Each pattern needs its own id. With a shared id, hiding the first pattern in a browser would
  // make the other ones disappear, too.
  const pattern = `PolkaDots${useId()}`;
  return (
    <Box width={width} height={height} position="relative" overflow="hidden" {...box}>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
        <Defs>
          <Pattern id={pattern} patternUnits="userSpaceOnUse" width={2} height={2}>
            <Rect width={2} height={2} fill={color('qz-color-fill-translucent')} />
            <Circle cx={1} cy={1} r={0.5} fill={color('qz-color-fill-alwaysLight')} />
          </Pattern>
        </Defs>
        <Rect width={width} height={height} fill={`url(#${pattern})`} />
      </Svg>
    </Box>
  );
}
