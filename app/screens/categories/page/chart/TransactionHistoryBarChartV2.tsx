/*
 * Draws the monthly bars under a label for the selected month. The legend for the budget appears
 * only if the data contains an additional line, so it never explains a line that is not there.
 */
import { memo } from 'react';
import { Box, Row, Text, useMediaQueries } from '~/component-library';
import { BarChart } from '~/components/barChart/BarChart';
import type { BarChartData } from '~/components/barChart/BarChartData';

const CONFIG = { columnWidth: 52, columnMargin: 4, showGridLines: false };
/**
 * Taken off the screen width because the chart needs a width in numbers: a 390 wide screen gives
 * 350.
 */
const EDGES = 40;

/**
 * `memo` helps only while `chartData` keeps its identity, which the `useMemo` in
 * `useTransactionHistoryBarChart` provides.
 */
export const TransactionHistoryBarChartV2 = memo(function TransactionHistoryBarChartV2({
  chartData,
  chartLabel,
}: {
  chartData: BarChartData;
  chartLabel: string;
}) {
  const { screenWidth } = useMediaQueries();
  return (
    <Box gap={2}>
      <Row alignItems="center" justifyContent="space-between">
        <Text.HeadingXXSmall>{chartLabel}</Text.HeadingXXSmall>
        {Boolean(chartData.additionalLines?.length) && (
          <Row alignItems="center" gap={1}>
            <Box width={12} height={1} backgroundColor="qz-color-border-bold" />
            <Text.CaptionRegular>Your Budget</Text.CaptionRegular>
          </Row>
        )}
      </Row>
      <BarChart
        data={chartData}
        width={screenWidth - EDGES}
        height={88}
        showTimePeriodHighlighting
        chartConfig={CONFIG}
      />
    </Box>
  );
});
