/*
 * Draws one dashed line per tick, using the scales that the surrounding `ChartSurface` provides.
 */
import { use } from 'react';
import { Line } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  color?: ColorName | undefined;
  opacity?: number | undefined;
}

/** Dashed horizontal lines at round values of the chart. */
export function ChartGrid({ color = 'qz-color-border-default', opacity = 1 }: Props) {
  const theme = useTheme();
  const scales = use(ChartSurfaceContext);
  if (!scales) return null;
  // The range already excludes the side insets: a width of 300 with insets of 10 and 20 gives
  // lines from 10 to 280.
  const [from, to] = scales.x.range();
  // Tick values are distinct, so they can serve as keys.
  return scales.ticks.map((tick) => (
    <Line
      key={tick}
      x1={from}
      x2={to}
      y1={scales.y(tick)}
      y2={scales.y(tick)}
      stroke={theme.color(color)}
      strokeOpacity={opacity}
      strokeDasharray={[4, 4]}
    />
  ));
}
