/*
 * Draws a vertical line through the touched point, between the top and bottom insets of the chart.
 * The touched `x` is already in px, so no scale from the chart's context is needed.
 */
import { Line } from 'react-native-svg';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { chartInset } from './chartMetrics';

interface Props {
  touchedCoordinates: TouchedCoordinates | null | undefined;
  /** The height of the chart, in px. */
  height: number;
  color: ColorName;
}

/** A vertical line at the touched point. */
export function DragLine({ touchedCoordinates, height, color }: Props) {
  const theme = useTheme();
  // Without a touch there is no line.
  if (!touchedCoordinates) return null;
  return (
    <Line
      x1={touchedCoordinates.x}
      x2={touchedCoordinates.x}
      y1={chartInset.top}
      y2={height - chartInset.bottom}
      stroke={theme.color(color)}
      strokeWidth={1}
    />
  );
}
