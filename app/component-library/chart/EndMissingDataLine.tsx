import { use } from 'react';
import { Line } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { MISSING_DATA_COLOR } from './chartMetrics';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  /** In values of the chart. */
  getLastX: () => number;
  getLastY: () => number;
  /** The end of the range. */
  xMax: number | undefined;
  color?: ColorName | undefined;
}

/** Shows that nothing is known since the last point. */
export function EndMissingDataLine({
  getLastX,
  getLastY,
  xMax,
  color = MISSING_DATA_COLOR,
}: Props) {
  const theme = useTheme();
  const scales = use(ChartSurfaceContext);
  if (!scales || xMax === undefined || getLastX() >= xMax) return null;
  const y = scales.y(getLastY());
  return (
    <Line
      x1={scales.x(getLastX())}
      x2={scales.x(xMax)}
      y1={y}
      y2={y}
      stroke={theme.color(color)}
      strokeWidth={3}
    />
  );
}
