import { useEffect, useState } from 'react';
import { Box, ButtonToggle, Card, type ColorName, SkeletonBox } from '~/component-library';
import { useNetWorthChartData } from '~/component-library/charts';
import { EmptyChart } from '~/components/dashboard/chartCard/EmptyChart';
import { NetWorthChart } from '~/components/netWorth/NetWorthChart';
import type {
  ChartDataPoint,
  ChartHistory,
  TouchedCoordinates,
} from '~/models/chart/ChartDataPoint';
import { setTouchPointDisplayData } from '~/state/stores/netWorthTab/setTouchPointDisplayData';
import type { TouchPointDisplayData } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { formatChartAmount } from '~/utilities/money/formatChartAmount';
import { type GoalDirection, NetWorthChartHeader } from './NetWorthChartHeader';

interface Props<Point extends ChartDataPoint> {
  history: ChartHistory<Point>;
  /** The selected time range, in months. */
  range: number;
  setHistoryRange: (months: number) => void;
  /**
   * Returns what the tooltip shows for a touched point. Define this function outside of components.
   * Otherwise, the tooltip would update each time that the page renders.
   */
  describePoint: (point: Point) => Pick<TouchPointDisplayData, 'total' | 'groups'>;
  totalAmount: number;
  color: ColorName;
  subText: string;
  goalDirection: GoalDirection;
  showChart?: boolean;
  /** Whether the history is being reloaded, while the total is already known. */
  isRecounting?: boolean;
  /** The text to show instead of the chart until a bank has delivered data. */
  awaited?: string | false;
}

const HEIGHT = 120;

/**
 * The touched position is stored in this card and not on the page. Otherwise, a moving finger would
 * re-render the whole page.
 */
export function HistoryChartCard<Point extends ChartDataPoint>({
  history,
  range,
  setHistoryRange,
  describePoint,
  color,
  showChart = true,
  isRecounting = false,
  awaited = false,
  ...header
}: Props<Point>) {
  const [touchedCoordinates, setTouchedCoordinates] = useState<TouchedCoordinates | null>(null);
  const [chartTopPosition, setChartTopPosition] = useState<number | null>(null);
  const chart = useNetWorthChartData({
    data: history,
    userSelectedHistoryRange: range,
    touchedCoordinates,
  });

  const point = chart?.closestTouchedDataPoint;
  useEffect(() => {
    if (!point || chartTopPosition === null) return undefined;
    setTouchPointDisplayData({ chartTopPosition, date: point.date, ...describePoint(point) });
    return () => setTouchPointDisplayData(null);
  }, [point, chartTopPosition, describePoint]);

  // Keeps "ALL" selected when its value changes with the length of the history. All other options
  // have at most 12 months.
  const longest = chart?.historyRangeOptions.at(-1)?.value;
  useEffect(() => {
    if (range > 12 && longest !== undefined && range !== longest) setHistoryRange(longest);
  }, [range, longest, setHistoryRange]);

  if (awaited) return <Card slot={<EmptyChart text={awaited} />} />;
  if (!chart) return null;
  const { relevantHistory, graphRange, getX, getY, xMin, xMax, yMin, yMax } = chart;
  return (
    <Card>
      <NetWorthChartHeader
        {...header}
        {...{ graphRange, showChart }}
        relevantHistory={isRecounting ? [] : relevantHistory}
      />
      {showChart && (
        <>
          <Box pl={2}>
            {isRecounting ? (
              <SkeletonBox height={HEIGHT} mr={2} />
            ) : (
              <NetWorthChart
                data={relevantHistory}
                colors={[color]}
                height={HEIGHT}
                formatYAxisLabel={formatChartAmount}
                {...{ getX, getY, xMin, xMax, yMin, yMax }}
                {...{ touchedCoordinates, setTouchedCoordinates, setChartTopPosition }}
              />
            )}
          </Box>
          <Box ph={2} pb={2}>
            <ButtonToggle
              options={chart.historyRangeOptions}
              selectedOption={graphRange}
              onPress={setHistoryRange}
            />
          </Box>
        </>
      )}
    </Card>
  );
}
