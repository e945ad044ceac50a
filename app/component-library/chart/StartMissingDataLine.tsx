import { use } from 'react';
import { Line } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { MISSING_DATA_COLOR } from './chartMetrics';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  /** The position of the first data point. In units of the data, not in px. */
  getFirstX: () => number;
  getFirstY: () => number;
  /** The left end of the line, in px. Pass the left inset of the chart, if it has one. */
  xMin?: number | undefined;
  color?: ColorName | undefined;
}

/**
 * A flat line from the start of the chart to the first data point. It shows that older data is
 * missing.
 */
export function StartMissingDataLine({
  getFirstX,
  getFirstY,
  xMin = 0,
  color = MISSING_DATA_COLOR,
}: Props) {
  const theme = useTheme();
  const scales = use(ChartSurfaceContext);
  if (!scales || getFirstX() === 0) return null;
  const y = scales.y(getFirstY());
  return (
    <Line
      x1={xMin}
      x2={scales.x(getFirstX())}
      y1={y}
      y2={y}
      stroke={theme.color(color)}
      strokeWidth={2}
    />
  );
}
