import { scaleLinear } from 'd3-scale';
import { curveLinear, curveMonotoneX, line as createLine } from 'd3-shape';
import { type ReactNode, useMemo, useState } from 'react';
import { Svg } from 'react-native-svg';
import { Box } from '../primitives/Box';
import { type ChartInset, DEFAULT_CHART_HEIGHT } from './chartMetrics';
import { ChartSurfaceContext } from './ChartSurfaceContext';
import { createVerticalScale } from './createVerticalScale';

const CURVES = { monotoneX: curveMonotoneX, linear: curveLinear } as const;

export type ChartAccessor<Point> = (position: { item: Point; index: number }) => number;

export interface ChartSurfaceProps<Point> {
  /** Must be sorted by x, because the line connects the points in this order. */
  data: readonly Point[];
  getX: ChartAccessor<Point>;
  getY: ChartAccessor<Point>;
  /** The limits of the axes. They default to the lowest and highest values of `data`. */
  xMin?: number | undefined;
  xMax?: number | undefined;
  yMin?: number | undefined;
  yMax?: number | undefined;
  /** In px. */
  height?: number | undefined;
  contentInset?: ChartInset | undefined;
  curve?: keyof typeof CURVES | undefined;
  numberOfTicks?: number | undefined;
  /** The parts of the chart, such as its line and its grid. Later parts cover earlier ones. */
  children?: ReactNode;
}

const NO_INSET: ChartInset = {};

/**
 * An empty chart. Its children draw the line, the grid and other parts, and all use the same
 * scales.
 */
export function ChartSurface<Point>({
  data,
  getX,
  getY,
  xMin,
  xMax,
  yMin,
  yMax,
  height = DEFAULT_CHART_HEIGHT,
  contentInset = NO_INSET,
  curve = 'monotoneX',
  numberOfTicks = 3,
  children,
}: ChartSurfaceProps<Point>) {
  const [width, setWidth] = useState(0);
  const { left = 0, right = 0, top = 0, bottom = 0 } = contentInset;

  const scales = useMemo(() => {
    const points = data.map((item, index): [number, number] => [
      getX({ item, index }),
      getY({ item, index }),
    ]);
    const across = points.map(([value]) => value);
    const x = scaleLinear(
      [xMin ?? Math.min(...across), xMax ?? Math.max(...across)],
      [left, width - right],
    );
    const y = createVerticalScale({
      values: points.map(([, value]) => value),
      min: yMin,
      max: yMax,
      height,
      inset: { top, bottom },
    });
    const draw = createLine<[number, number]>(
      ([value]) => x(value),
      ([, value]) => y(value),
    ).curve(CURVES[curve]);
    return {
      x,
      y,
      line: draw(points) ?? '',
      curve: CURVES[curve],
      ticks: y.ticks(numberOfTicks),
    };
  }, [
    data,
    getX,
    getY,
    xMin,
    xMax,
    yMin,
    yMax,
    width,
    height,
    left,
    right,
    top,
    bottom,
    curve,
    numberOfTicks,
  ]);

  return (
    <Box height={height} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Svg width={width} height={height}>
          <ChartSurfaceContext value={scales}>{children}</ChartSurfaceContext>
        </Svg>
      )}
    </Box>
  );
}
