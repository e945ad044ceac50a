import { use } from 'react';
import { Line } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { MISSING_DATA_COLOR } from './chartMetrics';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  /** The position of the last data point. In units of the data, not in px. */
  getLastX: () => number;
  getLastY: () => number;
  /** The end of the chart, in units of the data. If missing, there is no line. */
  xMax: number | undefined;
  color?: ColorName | undefined;
}

/**
 * A flat line from the last data point to the end of the chart. It shows that newer data is
 * missing.
 */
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
