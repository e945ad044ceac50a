import { area } from 'd3-shape';
import { use, useMemo } from 'react';
import { Path } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  /** In units of the data, not in px. At each `x`, the area extends from `from` to `to`. */
  points: readonly { x: number; from: number; to: number }[];
  fill: ColorName;
}

/** A filled area between two lines. */
export function ChartLayer({ points, fill }: Props) {
  const { color } = useTheme();
  const scales = use(ChartSurfaceContext);
  const path = useMemo(() => {
    if (!scales) return null;
    // Cuts off the area at the axis, so that it does not extend into the space under the chart.
    const [lowest = 0] = scales.y.domain();
    return area<Props['points'][number]>()
      .x((point) => scales.x(point.x))
      .y0((point) => scales.y(Math.max(point.from, lowest)))
      .y1((point) => scales.y(Math.max(point.to, lowest)))
      .curve(scales.curve)(points);
  }, [scales, points]);
  return path ? <Path d={path} fill={color(fill)} /> : null;
}
