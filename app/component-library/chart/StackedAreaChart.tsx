/*
 * Stacks several fields of each data point into areas, each starting where the one below ends. The
 * sums only shape the areas: the vertical axis still follows `getY`, `yMin` and `yMax`.
 */
import { useMemo } from 'react';
import type { ColorName } from '../tokens/ColorName';
import { ChartLayer } from './ChartLayer';
import { ChartSurface, type ChartSurfaceProps } from './ChartSurface';

interface Props<Point> extends ChartSurfaceProps<Point> {
  /** The fields of a data point to stack, from bottom to top. */
  keys: readonly string[];
  /** The colors of the areas, in the order of `keys`. */
  colors: readonly ColorName[];
}

/**
 * Missing or non-numeric fields count as 0, so one gap does not turn the sums above it into NaN.
 */
const valueOf = (item: unknown, key: string): number =>
  Number((item as Record<string, unknown>)[key]) || 0;

export function StackedAreaChart<Point>({ keys, colors, children, ...surface }: Props<Point>) {
  const { data, getX } = surface;
  const layers = useMemo(() => {
    // Running top of the stack per data point. Values of 3 and 2 give areas from 0 to 3 and from 3
    // to 5, so the order of `keys` matters.
    const heights = data.map(() => 0);
    return keys.map((key) =>
      data.map((item, index) => {
        const from = heights[index] ?? 0;
        const to = from + valueOf(item, key);
        heights[index] = to;
        return { x: getX({ item, index }), from, to };
      }),
    );
  }, [data, getX, keys]);
  return (
    <ChartSurface {...surface}>
      {layers.map((points, index) => {
        // A key without a color is not drawn, but its height still lifts the areas above.
        const fill = colors[index];
        return fill && <ChartLayer key={keys[index]} points={points} fill={fill} />;
      })}
      {children}
    </ChartSurface>
  );
}
