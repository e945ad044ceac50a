import { Box } from '~/component-library';
import { TransactionHistoryBarChartV2 } from './TransactionHistoryBarChartV2';
import {
  type HistoryChartProps,
  useTransactionHistoryChartUXProps,
} from './useTransactionHistoryChartUXProps';

/** Shows a bar for each month. Pressing a bar shows the transactions of that month. */
export function TransactionCategoryFormHistoryChart(props: HistoryChartProps) {
  const { chartData, showBarChart, chartLabel } = useTransactionHistoryChartUXProps(props);
  if (!showBarChart) return null;
  return (
    <Box ph={2.5} pt={3} pb={2}>
      <TransactionHistoryBarChartV2 chartData={chartData} chartLabel={chartLabel} />
    </Box>
  );
}
