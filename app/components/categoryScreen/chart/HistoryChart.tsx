import { Box } from '~/component-library';
import { getLabelFromTimePeriod } from '~/models/categories/getLabelFromTimePeriod';
import { TransactionHistoryBarChartV2 } from './TransactionHistoryBarChartV2';
import { useTransactionHistoryBarChart } from './useTransactionHistoryBarChart';

export type HistoryChartProps = Parameters<typeof useTransactionHistoryBarChart>[0];

/** A screen's months. A press on one shows that month. */
export function HistoryChart(props: HistoryChartProps) {
  const chartData = useTransactionHistoryBarChart(props);
  if (chartData.labels.length === 0) return null;
  return (
    <Box ph={2.5} pt={3} pb={2}>
      <TransactionHistoryBarChartV2
        chartData={chartData}
        chartLabel={getLabelFromTimePeriod(props.month)}
      />
    </Box>
  );
}
