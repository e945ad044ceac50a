/*
 * Places the chart above its range buttons and passes the calculated chart data down to it.
 * Touches travel the other way: the chart reports coordinates through the setter, and the owner of
 * that state recalculates the chart data from them.
 */
import { Box, type BoxProps, ButtonToggle } from '~/component-library';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { formatChartAmount } from '~/utilities/money/formatChartAmount';
import { AccountBalanceHistoryChart } from './AccountBalanceHistoryChart';
import type { BalanceChartData } from './useChartData';

interface Props extends Omit<BoxProps, 'children'> {
  /**
   * Null hides the whole section, including the range buttons.
   */
  chartData: BalanceChartData | null;
  /** Receives the new time range, in months. If missing, the user cannot change the range. */
  setHistoryRange?: ((months: number) => void) | undefined;
  touchedCoordinates: TouchedCoordinates | null;
  setTouchedCoordinates: (coordinates: TouchedCoordinates | null) => void;
}

/** Shows a balance history as a chart, with buttons for its time range. */
export function ChartSection({
  chartData,
  setHistoryRange,
  touchedCoordinates,
  setTouchedCoordinates,
  ...box
}: Props) {
  if (!chartData) return null;
  // The selected button follows graphRange, the range that is drawn, and not a value remembered
  // here. A press therefore shows up only once the caller passes new chart data.
  const { getX, getY, xMin, xMax, yMin, yMax, graphRange, noRelevantBalanceData } = chartData;
  return (
    <Box ph={2} pv={3} gap={2} {...box}>
      <AccountBalanceHistoryChart
        data={chartData.balanceHistoryForGraph}
        {...{ getX, getY, xMin, xMax, yMin, yMax, graphRange, noRelevantBalanceData }}
        formatYAxisLabel={formatChartAmount}
        {...{ touchedCoordinates, setTouchedCoordinates }}
      />
      {setHistoryRange && (
        <ButtonToggle
          options={chartData.historyRangeOptions}
          selectedOption={graphRange}
          onPress={setHistoryRange}
        />
      )}
    </Box>
  );
}
