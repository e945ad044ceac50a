/*
 * Draws the stacked monthly bars under a heading, sized to the screen. It is memoized, so `data`
 * should keep its identity between renders, or the chart is drawn again each time.
 */
import { memo } from 'react';
import { Box, Text, useBaseToPxUnits, useMediaQueries } from '~/component-library';
import { BarChart } from '~/components/barChart/BarChart';
import type { BarChartData } from '~/components/barChart/BarChartData';

const CONFIG = { columnWidth: 52, columnMargin: 4, showGridLines: false, stacked: true };

export const RecurringExpensesBarChart = memo(function RecurringExpensesBarChart({
  data,
  chartLabel,
}: {
  data: BarChartData;
  chartLabel: string;
}) {
  // The width leaves out 5 base units, which is the horizontal padding of 2.5 on both sides.
  const { screenWidth } = useMediaQueries();
  const toPx = useBaseToPxUnits();
  return (
    <Box ph={2.5} gap={1}>
      <Text.HeadingXXSmall accessibilityRole="header">{chartLabel}</Text.HeadingXXSmall>
      <BarChart
        data={data}
        width={screenWidth - toPx(5)}
        height={88}
        showTimePeriodHighlighting
        chartConfig={CONFIG}
      />
    </Box>
  );
});
