/*
 * Holds the SVG pieces that the charts share, plus an invisible box that speaks for a bar. Callers
 * pass finished pixel positions, with y growing downward, and color names that are resolved
 * through the theme here.
 */
import { Line, Path, Text } from 'react-native-svg';
import { Box, type ColorName, fontStyles, useTheme } from '~/component-library';

const DASHED_LINE = { strokeWidth: 1, strokeDasharray: '4,4' };

const getAxisTickLabelStyle = (fill: string) => ({
  fontSize: 12,
  fontFamily: fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'regular' }).fontFamily,
  fontWeight: '400',
  fill,
});

interface LabelProps {
  x: number;
  y: number;
  color?: ColorName;
  anchor?: 'middle' | 'end';
  children: string;
}

export function WeekdayLabel({
  color = 'qz-color-text-subtle',
  anchor = 'middle',
  ...label
}: LabelProps) {
  return (
    <Text {...getAxisTickLabelStyle(useTheme().color(color))} textAnchor={anchor} {...label} />
  );
}

interface BarProps {
  x: number;
  width: number;
  top: number;
  bottom: number;
  radius: number;
  color: ColorName;
}

export function Bar({ x, width, top, bottom, radius, color }: BarProps) {
  const fill = useTheme().color(color);
  // Limits the corner radius so that both corners fit the bar. A radius of 16 on a bar 5 high
  // becomes 5, and a bar without height gets 0. This needs bottom to be at or below top on the
  // screen, since a negative radius would distort the path.
  const r = Math.min(radius, width / 2, bottom - top);
  return (
    <Path
      fill={fill}
      d={`M${x} ${bottom}V${top + r}q0 ${-r} ${r} ${-r}h${width - 2 * r}q${r} 0 ${r} ${r}V${bottom}Z`}
    />
  );
}

/**
 * The dash pattern begins at the from end, which may lie to the right of the to end.
 */
export function DashedLine({ from, to, y }: { from: number; to: number; y: number }) {
  return (
    <Line
      x1={from}
      x2={to}
      y1={y}
      y2={y}
      stroke={useTheme().color('qz-color-border-bold')}
      {...DASHED_LINE}
    />
  );
}

/** Describes a bar of a chart to screen readers. */
export const SpokenBar = ({
  label,
  ...place
}: {
  label: string;
  left: number;
  width: number;
  height: number;
}) => (
  <Box
    position="absolute"
    top={0}
    {...place}
    accessible
    accessibilityRole="image"
    accessibilityLabel={label}
  />
);
