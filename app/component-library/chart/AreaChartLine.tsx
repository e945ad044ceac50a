import { use, useEffect } from 'react';
import { Path } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  color: ColorName;
  /**
   * Pass the `linePath` and `setLinePath` of `useChartTouchPoints` here, so that a finger can
   * select points on the line.
   */
  knownPath?: string | null | undefined;
  setKnownPath?: ((path: string) => void) | undefined;
}

export function AreaChartLine({ color, knownPath, setKnownPath }: Props) {
  const theme = useTheme();
  const line = use(ChartSurfaceContext)?.line;

  useEffect(() => {
    if (line && line !== knownPath) setKnownPath?.(line);
  }, [line, knownPath, setKnownPath]);

  if (!line) return null;
  return <Path d={line} stroke={theme.color(color)} strokeWidth={2} fill="none" />;
}
