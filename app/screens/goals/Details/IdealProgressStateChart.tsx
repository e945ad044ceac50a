/*
 * Draws a small line chart from fixed points instead of real data. The target affects only the
 * labels on the y axis, so the line has the same slope for every goal.
 */
import { Box, Row } from '~/component-library';
import {
  AreaChart,
  AreaChartLine,
  ChartGrid,
  DataPointDot,
  YAxis,
} from '~/component-library/charts';
import { COLORS } from '~/components/accounts/balance/COLORS';
import { formatChartAmount } from '~/utilities/money/formatChartAmount';

/**
 * The axis and the chart are separate elements. Both take this height and the same inset, which
 * keeps the ticks level with the line.
 */
const HEIGHT = 120;
const LINE = [0, 10, 20];
const INSET = { top: 8, bottom: 8, left: 15, right: 0 };

/** A straight line between $0 and the goal's target. Shown until the goal has transactions. */
export function IdealProgressStateChart({
  targetAmountCent,
  reversed = false,
}: {
  targetAmountCent: number;
  reversed?: boolean;
}) {
  // One amount for each position in `LINE`. A target of 100001 cents gives 0, 50001 and 100001.
  const axis = [0, Math.round(targetAmountCent / 2), targetAmountCent];
  // Copied first, because `reverse` works in place and would flip the shared constant for later
  // renders.
  const line = reversed ? [...LINE].reverse() : LINE;
  // Maps a tick to its amount by position: tick 10 has index 1 and so shows half the target. A
  // tick that isn't in `LINE` shows 0.
  const formatLabel = (tick: number) => formatChartAmount(axis[LINE.indexOf(tick)] ?? 0);

  return (
    <Row>
      {targetAmountCent > 0 && (
        <YAxis
          data={LINE}
          getY={({ item }) => item}
          height={HEIGHT}
          numberOfTicks={2}
          color={COLORS.yAxisColor}
          contentInset={INSET}
          formatLabel={formatLabel}
        />
      )}
      <Box flex={1}>
        <AreaChart
          data={line}
          getX={({ index }) => index}
          getY={({ item }) => item}
          height={HEIGHT}
          curve="linear"
          numberOfTicks={2}
          fill={COLORS.areaChart}
          contentInset={INSET}
        >
          <ChartGrid color={COLORS.gridColor} />
          <AreaChartLine color={COLORS.mainColor} />
          <DataPointDot
            getLastX={() => 0}
            getLastY={() => line[0] ?? 0}
            color={COLORS.mainColor}
            strokeWidth={3}
            filled={false}
          />
        </AreaChart>
      </Box>
    </Row>
  );
}
