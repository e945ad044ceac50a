/*
 * Draws a balance history as an area chart beside its y-axis and lets a finger pick a point on it.
 * The caller owns the touched coordinates and supplies the scales, while the measured layout is
 * kept here. Both go into the touch hook, whose pan responder drives the touch area and whose path
 * is shared with the drawn line. Without relevant balances the chart still appears, but it ignores
 * touches.
 */
import { useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import { Row } from '~/component-library';
import {
  AreaChart,
  AreaChartLine,
  ChartGrid,
  ChartTouchArea,
  DataPointDot,
  DEFAULT_CHART_HEIGHT,
  DragLine,
  EndMissingDataLine,
  insetCombined,
  MISSING_DATA_COLOR,
  StartMissingDataLine,
  useChartTouchPoints,
  YAxis,
} from '~/component-library/charts';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { COLORS } from './COLORS';

type Accessor = (position: { index: number }) => number;

interface Props {
  /** Oldest first. */
  data: readonly BalanceEntry[];
  /**
   * Both accessors look a point up by its index, so they must be built from the same array as
   * data.
   */
  getX: Accessor;
  getY: Accessor;
  formatYAxisLabel: (cents: number) => string;
  /**
   * If true, the line takes the missing-data color, and the fill, the end dot and the touch
   * handling are left out.
   */
  noRelevantBalanceData: boolean;
  touchedCoordinates: TouchedCoordinates | null;
  setTouchedCoordinates: (coordinates: TouchedCoordinates | null) => void;
  /** The displayed time range, in months. */
  graphRange: number;
  xMin: number;
  xMax: number;
  yMin: number;
  yMax: number;
}

/**
 * The length of the longest months, so on short ranges the limit does not fall below the number of
 * days: 3 months allow 93 points. At 12 months it drops to 12.
 */
const DAYS_A_MONTH = 31;

/**
 * Returns how many points of the line can be touched: one per day, or one per month on long ranges.
 */
const getTouchPointLimit = (months: number) => (months < 12 ? months * DAYS_A_MONTH : months);

export function AccountBalanceHistoryChart({
  data,
  getX,
  getY,
  formatYAxisLabel,
  noRelevantBalanceData,
  touchedCoordinates,
  setTouchedCoordinates,
  graphRange,
  xMin,
  xMax,
  yMin,
  yMax,
}: Props) {
  // Null until the touch area has been laid out and reports its size.
  const [chartLayout, setChartLayout] = useState<LayoutRectangle | null>(null);
  const { linePath, setLinePath, panResponder } = useChartTouchPoints({
    touchedCoordinates,
    setTouchedCoordinates,
    chartLayout,
    touchPointLimit: getTouchPointLimit(graphRange),
  });
  const first = { index: 0 };
  // With empty data the index is -1, so the accessors must tolerate an index without a point.
  const last = { index: data.length - 1 };
  const end = { getLastX: () => getX(last), getLastY: () => getY(last) };

  // The axis and the chart must get the same height and y limits, or the labels would not match
  // the line.
  return (
    <Row>
      <YAxis
        data={data}
        getY={getY}
        color={COLORS.yAxisColor}
        height={DEFAULT_CHART_HEIGHT}
        formatLabel={formatYAxisLabel}
        min={yMin}
        max={yMax}
      />
      <ChartTouchArea
        panResponder={noRelevantBalanceData ? undefined : panResponder}
        onLayout={setChartLayout}
      >
        <AreaChart
          {...{ data, getX, getY, xMin, xMax, yMin, yMax }}
          height={DEFAULT_CHART_HEIGHT}
          curve="monotoneX"
          contentInset={insetCombined}
          numberOfTicks={3}
          start={0}
          fill={noRelevantBalanceData ? undefined : COLORS.areaChart}
        >
          <ChartGrid color={COLORS.gridColor} />
          <StartMissingDataLine getFirstX={() => getX(first)} getFirstY={() => getY(first)} />
          <EndMissingDataLine {...end} xMax={xMax} />
          <AreaChartLine
            color={noRelevantBalanceData ? MISSING_DATA_COLOR : COLORS.mainColor}
            knownPath={linePath}
            setKnownPath={setLinePath}
          />
          <DragLine
            touchedCoordinates={touchedCoordinates}
            height={DEFAULT_CHART_HEIGHT}
            color={COLORS.mainColor}
          />
          {!noRelevantBalanceData && (
            <DataPointDot
              {...end}
              color={COLORS.mainColor}
              touchedCoordinates={touchedCoordinates}
            />
          )}
        </AreaChart>
      </ChartTouchArea>
    </Row>
  );
}
