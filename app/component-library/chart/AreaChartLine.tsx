import { use, useEffect } from 'react';
import { Path } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { ChartSurfaceContext } from './ChartSurfaceContext';

interface Props {
  color: ColorName;
  /** The path that the touch tracker goes by, and where to tell it a new one. */
  knownPath?: string | null | undefined;
  setKnownPath?: ((path: string) => void) | undefined;
}

/** The line through the data. */
export function AreaChartLine({ color, knownPath, setKnownPath }: Props) {
  const theme = useTheme();
  const line = use(ChartSurfaceContext)?.line;

  useEffect(() => {
    if (line && line !== knownPath) setKnownPath?.(line);
  }, [line, knownPath, setKnownPath]);

  if (!line) return null;
  return <Path d={line} stroke={theme.color(color)} strokeWidth={2} fill="none" />;
}
