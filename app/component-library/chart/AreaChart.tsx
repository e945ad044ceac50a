import { useMemo } from 'react';
import type { ColorName } from '../tokens/ColorName';
import { ChartLayer } from './ChartLayer';
import { ChartSurface, type ChartSurfaceProps } from './ChartSurface';

interface Props<Point> extends ChartSurfaceProps<Point> {
  /** The color of the area. If missing, the area is not drawn. */
  fill?: ColorName | undefined;
  /** The value at the bottom edge of the area. Defaults to 0. */
  start?: number | undefined;
}

/** A chart with a filled area. Its line, dots and grid are passed as children. */
export function AreaChart<Point>({ fill, start = 0, children, ...surface }: Props<Point>) {
  const { data, getX, getY } = surface;
  const points = useMemo(
    () =>
      data.map((item, index) => ({
        x: getX({ item, index }),
        from: start,
        to: getY({ item, index }),
      })),
    [data, getX, getY, start],
  );
  return (
    <ChartSurface {...surface}>
      {fill && <ChartLayer points={points} fill={fill} />}
      {children}
    </ChartSurface>
  );
}
