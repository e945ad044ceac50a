import { useMemo } from 'react';
import type { ColorName } from '../tokens/ColorName';
import { ChartLayer } from './ChartLayer';
import { ChartSurface, type ChartSurfaceProps } from './ChartSurface';

interface Props<Point> extends ChartSurfaceProps<Point> {
  /** Without it nothing is filled. */
  fill?: ColorName | undefined;
  /** The value that the area stands on. */
  start?: number | undefined;
}

/** A filled area under a line. The line itself, dots and grid are its children. */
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
