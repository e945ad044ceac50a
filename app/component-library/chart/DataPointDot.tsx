import { use } from 'react';
import { Circle } from 'react-native-svg';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  /** Where the dot rests, in values of the chart. */
  getLastX: () => number;
  getLastY: () => number;
  color: ColorName;
  touchedCoordinates?: TouchedCoordinates | null | undefined;
  strokeWidth?: number | undefined;
  /** Otherwise it is only a ring. */
  filled?: boolean | undefined;
}

/** Marks the last point, or the one under the finger. */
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
      // A rim in the colour of the page sets the dot off from the line.
      stroke={theme.color(filled ? 'qz-color-surface-default' : color)}
      fill={filled ? theme.color(color) : 'none'}
    />
  );
}
