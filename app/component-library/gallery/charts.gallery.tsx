/*
 * Draws a touchable balance chart and a stacked chart from generated amounts. A formula turns an
 * age in days into a balance, a helper turns that into a dated history, and the chart hooks derive
 * scales and the visible points from it. Touch coordinates are the shared state: the touch hook
 * sets them, the data hook finds the closest point, and the drag line and dot are drawn from them.
 * The stacked chart reuses the same history with a second, steadily growing amount.
 */
import { DateTime } from 'luxon';
import { useMemo, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { formatChartAmount } from '~/utilities/money/formatChartAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { ButtonToggle } from '../button/ButtonToggle';
import { AreaChart } from '../chart/AreaChart';
import { AreaChartLine } from '../chart/AreaChartLine';
import { ChartGrid } from '../chart/ChartGrid';
import { chartInset, DEFAULT_CHART_HEIGHT, insetCombined } from '../chart/chartMetrics';
import { ChartTouchArea } from '../chart/ChartTouchArea';
import { DataPointDot } from '../chart/DataPointDot';
import { DragLine } from '../chart/DragLine';
import { EndMissingDataLine } from '../chart/EndMissingDataLine';
import { StackedAreaChart } from '../chart/StackedAreaChart';
import { StartMissingDataLine } from '../chart/StartMissingDataLine';
import { useChartTouchPoints } from '../chart/useChartTouchPoints';
import { useNetWorthChartData } from '../chart/useNetWorthChartData';
import { YAxis } from '../chart/YAxis';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';

/**
 * Two waves of different length around 120,000, so the result stays between 60,000 and 180,000.
 * The same `day` always gives the same amount: 0 gives 120,000 and 9 gives 169,537. Daily and
 * weekly histories therefore agree on the dates they share.
 */
const balanceOn = (day: number) =>
  Math.round(120_000 + 45_000 * Math.sin(day / 9) + 15_000 * Math.sin(day / 4));

/**
 * Builds a history that ends `missing` days ago, with one point every `step` days. With 70 days,
 * 12 missing and step 1 there are 58 points, aged 69 to 12 days; with step 7 there are floor(58 /
 * 7) = 8, aged 61 to 12 days. If `missing` reaches `days`, the list is empty.
 */
function makeHistory(days: number, step: number, missing = 0) {
  // Index 0 is the newest point here, so the list is reversed at the end to run from oldest to
  // newest.
  return Array.from({ length: Math.floor((days - missing) / step) }, (_, index) => ({
    date: DateTime.now()
      .minus({ days: index * step + missing })
      .toISODate(),
    total: balanceOn(index * step + missing),
  })).toReversed();
}

function Balance({ days, missing = 0 }: { days: number; missing?: number }) {
  const [range, setRange] = useState(3);
  // Null while there is no touch to show; the heading then falls back to the newest balance.
  const [touchedCoordinates, setTouchedCoordinates] = useState<TouchedCoordinates | null>(null);
  // Null until `ChartTouchArea` reports its layout, which happens after the first render.
  const [chartLayout, setChartLayout] = useState<LayoutRectangle | null>(null);
  // A touch renders this component again, so the histories are kept until `days` or `missing`
  // changes. The daily list covers at most 183 days: 700 days give 183 daily and 100 weekly
  // points.
  const data = useMemo(
    () => ({
      sixMonthDailyHistory: makeHistory(Math.min(days, 183), 1, missing),
      allWeeklyHistory: makeHistory(days, 7, missing),
    }),
    [days, missing],
  );
  const chart = useNetWorthChartData({ data, userSelectedHistoryRange: range, touchedCoordinates });
  const { linePath, setLinePath, panResponder } = useChartTouchPoints({
    touchedCoordinates,
    setTouchedCoordinates,
    chartLayout,
  });
  // Must stay below the hooks above, because React needs the same hooks to run in the same order
  // on every render.
  if (!chart) return null;
  const { relevantHistory, getX, getY, xMin, xMax, yMin, yMax } = chart;
  // The touched point wins over the newest one. If there is neither, the heading formats 0.
  const shown = chart.closestTouchedDataPoint ?? relevantHistory.at(-1);
  // The scale functions take an object with an index, not a data point. With 58 visible points the
  // last index is 57.
  const last = { index: relevantHistory.length - 1 };
  // Shared by the line for missing data and the dot, so both start from the same last point.
  const ends = { getLastX: () => getX(last), getLastY: () => getY(last) };
  // The axis and the area receive the same `getY`, `yMin` and `yMax`; with different values the
  // labels would not match the curve. The toggle shows the range that the data hook returns, not
  // the requested `range`.
  return (
    <Box color="qz-color-surface-default" pv={2}>
      <Text.HeadingXLarge align="center" mb={2}>
        {formatWholeAmount(shown?.total ?? 0)}
      </Text.HeadingXLarge>
      <Row>
        <YAxis
          data={relevantHistory}
          getY={getY}
          formatLabel={formatChartAmount}
          color="qz-color-text-default"
          height={DEFAULT_CHART_HEIGHT}
          min={yMin}
          max={yMax}
        />
        <ChartTouchArea panResponder={panResponder} onLayout={setChartLayout}>
          <AreaChart
            data={relevantHistory}
            fill="qz-color-data-primary-areafill"
            contentInset={insetCombined}
            {...{ getX, getY, xMin, xMax, yMin, yMax }}
          >
            <ChartGrid />
            <StartMissingDataLine
              getFirstX={() => getX({ index: 0 })}
              getFirstY={() => getY({ index: 0 })}
            />
            <EndMissingDataLine {...ends} xMax={xMax} />
            <AreaChartLine
              color="qz-color-data-primary"
              knownPath={linePath}
              setKnownPath={setLinePath}
            />
            <DragLine
              color="qz-color-data-primary"
              height={DEFAULT_CHART_HEIGHT}
              touchedCoordinates={touchedCoordinates}
            />
            <DataPointDot
              {...ends}
              color="qz-color-data-primary"
              touchedCoordinates={touchedCoordinates}
            />
          </AreaChart>
        </ChartTouchArea>
      </Row>
      <Box ph={2} mt={2}>
        <ButtonToggle
          options={chart.historyRangeOptions}
          selectedOption={chart.graphRange}
          onPress={setRange}
        />
      </Box>
    </Box>
  );
}

/**
 * Runs from the oldest day to today: on day 0 investments are 90,000, and on day 29 they are
 * 148,000 next to 120,000 in cash.
 */
const ASSETS = makeHistory(30, 1).map(({ total }, day) => ({
  day,
  cash: total,
  investments: 90_000 + 2000 * day,
}));
/**
 * Names the fields of `ASSETS` to stack. `day` is left out because it is a position, not an
 * amount.
 */
const KEYS = ['cash', 'investments'];
const COLORS = ['qz-color-data-primary-areafill', 'qz-color-data-secondary'] as const;
/**
 * The height of the whole stack, such as 268,000 on day 29. A field added to `KEYS` must be added
 * here too, or the line no longer follows the top of the stack.
 */
const total = ({ item }: { item: (typeof ASSETS)[number] }) => item.cash + item.investments;

export const family: GalleryFamily = {
  title: 'Charts',
  variants: {
    balance: <Balance days={700} />,
    'data is missing at both ends': <Balance days={70} missing={12} />,
    'one above the other': (
      <Box color="qz-color-surface-default">
        <StackedAreaChart
          data={ASSETS}
          keys={KEYS}
          colors={COLORS}
          getX={({ index }) => index}
          getY={total}
          yMin={0}
          contentInset={chartInset}
        >
          <ChartGrid />
          <AreaChartLine color="qz-color-data-primary" />
        </StackedAreaChart>
      </Box>
    ),
  },
};
