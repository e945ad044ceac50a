/*
 * Draws net worth over time as one filled area or as stacked areas, with a labeled axis on the
 * left. The parent owns the touched coordinates: `useChartTouchPoints` receives them with their
 * setter, and the new value comes back as a prop to move the drag line and the dot. The line
 * component and the touch hook share the drawn path through `linePath` and `setLinePath`. The
 * start of a touch also reports the chart's position in the window.
 */
import { useEffect, useRef, useState } from 'react';
import type { HostInstance, LayoutRectangle } from 'react-native';
import { Box, type ColorName, Row } from '~/component-library';
import {
  AreaChart,
  AreaChartLine,
  ChartGrid,
  chartInset,
  ChartTouchArea,
  DataPointDot,
  DragLine,
  EndMissingDataLine,
  StackedAreaChart,
  StartMissingDataLine,
  useChartTouchPoints,
  YAxis,
} from '~/component-library/charts';
import type { ChartDataPoint, TouchedCoordinates } from '~/models/chart/ChartDataPoint';

type Accessor = (position: { index: number }) => number;

interface Props<Point> {
  data: readonly Point[];
  getX: Accessor;
  getY: Accessor;
  xMin: number;
  xMax: number;
  yMin: number;
  yMax: number;
  formatYAxisLabel: (cents: number) => string;
  /**
   * Null means that nothing is touched.
   */
  touchedCoordinates?: TouchedCoordinates | null;
  setTouchedCoordinates?: (coordinates: TouchedCoordinates | null) => void;
  /**
   * Receives the distance from the top of the window, not from the top of the scrolled page.
   */
  setChartTopPosition?: (top: number) => void;
  /** The keys of the series to stack. With fewer than two, the chart shows a single area. */
  keys?: readonly string[];
  /**
   * The first color fills the single area. Stacking needs at least two colors as well as two keys.
   */
  colors: readonly ColorName[];
  height?: number;
  /**
   * If false, the chart has no touch handlers, drag line or dot.
   */
  isInteractive?: boolean;
  /**
   * Adds a line below the chart if the axis starts above zero. Otherwise, the grid already has a
   * line at zero.
   */
  bb?: boolean;
}

const LINE = 'qz-color-data-primary';
/**
 * Defined once outside the component, so the default setter is the same function in every render.
 */
const ignore = () => undefined;

export function NetWorthChart<Point extends ChartDataPoint>({
  formatYAxisLabel,
  touchedCoordinates = null,
  setTouchedCoordinates = ignore,
  setChartTopPosition,
  keys = [],
  colors,
  height = 120,
  isInteractive = true,
  bb = false,
  ...surface
}: Props<Point>) {
  const { data, getX, getY, xMax, yMin, yMax } = surface;
  const frame = useRef<HostInstance>(null);
  // Holds the layout of the touch area, which excludes the axis labels. It is null until the first
  // layout.
  const [chartLayout, setChartLayout] = useState<LayoutRectangle | null>(null);
  const { linePath, setLinePath, panResponder } = useChartTouchPoints({
    touchedCoordinates,
    setTouchedCoordinates,
    chartLayout,
    leftInset: chartInset.left,
  });

  // Measures the chart's position at each touch, because the page may have scrolled since the
  // previous touch.
  const isTouched = touchedCoordinates !== null;
  // Depends on whether there is a touch, not on its coordinates, so dragging a finger doesn't
  // measure again at every move.
  useEffect(() => {
    if (isTouched && setChartTopPosition)
      frame.current?.measureInWindow((_x, y) => setChartTopPosition(y));
  }, [isTouched, setChartTopPosition]);

  // For 30 points, these are the indexes 0 and 29. With a single point, both are 0.
  const [first, last] = [{ index: 0 }, { index: data.length - 1 }];
  const end = { getLastX: () => getX(last), getLastY: () => getY(last) };
  // Both kinds of chart get the same scales, height and inset, so the shared marks and the axis
  // labels line up with either one.
  const area = {
    ...surface,
    height,
    curve: 'monotoneX',
    contentInset: chartInset,
    numberOfTicks: 3,
  } as const;
  // The order matters, because later SVG elements are painted over earlier ones.
  const marks = (
    <>
      <StartMissingDataLine
        getFirstX={() => getX(first)}
        getFirstY={() => getY(first)}
        xMin={chartInset.left}
      />
      <EndMissingDataLine {...end} xMax={xMax} />
      {isInteractive && (
        <DragLine
          touchedCoordinates={touchedCoordinates}
          height={height}
          color="qz-color-border-default"
        />
      )}
      {isInteractive && (
        <DataPointDot {...end} color={LINE} touchedCoordinates={touchedCoordinates} />
      )}
      <AreaChartLine color={LINE} knownPath={linePath} setKnownPath={setLinePath} />
      <ChartGrid />
    </>
  );
  // `collapsable={false}` keeps a native view for this box on Android, where a view used only for
  // layout may be removed and then can't be measured. The single area starts at zero or at the
  // axis minimum, whichever is higher: a `yMin` of -500 gives 0, and 2,000 gives 2,000.
  return (
    <Box ref={frame} collapsable={false}>
      <Row>
        <YAxis
          data={data}
          getY={getY}
          height={height}
          color="qz-color-text-default"
          formatLabel={formatYAxisLabel}
          min={yMin}
          max={yMax}
          contentInset={chartInset}
        />
        <ChartTouchArea
          panResponder={isInteractive ? panResponder : undefined}
          onLayout={setChartLayout}
        >
          {keys.length > 1 && colors.length > 1 ? (
            <StackedAreaChart {...area} keys={keys} colors={colors}>
              {marks}
            </StackedAreaChart>
          ) : (
            <AreaChart {...area} fill={colors[0]} start={Math.max(yMin, 0)}>
              {marks}
            </AreaChart>
          )}
          {bb && yMin > 0 && (
            <Box mh={2} mt={-2} mb={2} bb={1} borderColor="qz-color-border-default" />
          )}
        </ChartTouchArea>
      </Row>
    </Box>
  );
}
