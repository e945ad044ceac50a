/*
 * Draws a fixed placeholder chart: six dots along a curve, two dashed lines, one solid line and a
 * row of blank bars where labels would be. It takes no data, and only its colors follow the theme.
 * The 311 by 72 view box lets it scale with the width of its parent, and `aria-hidden` keeps it
 * from screen readers.
 */
import Svg, { Circle, G, Line, Rect } from 'react-native-svg';
import { useTheme } from '~/component-library';

const POINTS = [
  [26, 14],
  [77.51, 24],
  [129.02, 29],
  [181.52, 27],
  [234.03, 15],
  [287.54, 5],
] as const;
/**
 * Left edges of the 20-wide bars. The last one ends at 295.08, which leaves the same 15.92 margin
 * on the right as on the left.
 */
const LABELS = [15.92, 67.75, 119.58, 171.42, 223.25, 275.08];

export function CreditScoreEmptyChart() {
  const { color } = useTheme();
  return (
    <Svg width="100%" height={72} viewBox="0 0 311 72" aria-hidden>
      <G stroke={color('qz-color-border-default')}>
        {[9.5, 26.5].map((y) => (
          <Line key={y} x1={0} x2={311} y1={y} y2={y} strokeDasharray="4 4" />
        ))}
        <Line x1={0} x2={311} y1={43.5} y2={43.5} />
        {POINTS.map(([x, y]) => (
          <Circle
            key={x}
            cx={x}
            cy={y}
            r={4}
            strokeWidth={2}
            fill={color('qz-color-fill-default')}
          />
        ))}
      </G>
      {LABELS.map((x) => (
        <Rect
          key={x}
          x={x}
          y={55}
          width={20}
          height={10}
          rx={4}
          fill={color('qz-component-skeletonLoader-default')}
        />
      ))}
    </Svg>
  );
}
