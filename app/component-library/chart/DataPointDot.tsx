import { use } from 'react';
import { Circle } from 'react-native-svg';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  /** The position of the dot while no point is touched. In units of the data, not in px. */
  getLastX: () => number;
  getLastY: () => number;
  color: ColorName;
  touchedCoordinates?: TouchedCoordinates | null | undefined;
  strokeWidth?: number | undefined;
  /** If false, the dot is only a ring. */
  filled?: boolean | undefined;
}

/**
 * A dot on the line of a chart. It marks the touched point, or the last data point while no point
 * is touched.
 */
export function DataPointDot({
  getLastX,
  getLastY,
  color,
  touchedCoordinates,
  strokeWidth = 2,
  filled = true,
}: Props) {
  const theme = useTheme();
  const scales = use(ChartSurfaceContext);
  if (!scales) return null;
  return (
    <Circle
      cx={touchedCoordinates ? touchedCoordinates.x : scales.x(getLastX())}
      cy={touchedCoordinates ? touchedCoordinates.y : scales.y(getLastY())}
      r={6}
      strokeWidth={strokeWidth}
      // A filled dot has a border in the background color, which separates the dot from the line.
      stroke={theme.color(filled ? 'qz-color-surface-default' : color)}
      fill={filled ? theme.color(color) : 'none'}
    />
  );
}
