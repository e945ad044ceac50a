/*
 * Adds the heading to the bar chart data and reports whether there is anything to draw: an empty
 * history hides the chart.
 */
import { getLabelFromTimePeriod } from '~/models/categories/getLabelFromTimePeriod';
import { useTransactionHistoryBarChart } from './useTransactionHistoryBarChart';

export type HistoryChartProps = Parameters<typeof useTransactionHistoryBarChart>[0];

export function useTransactionHistoryChartUXProps(props: HistoryChartProps) {
  const chartData = useTransactionHistoryBarChart(props);
  return {
    chartData,
    showBarChart: chartData.labels.length > 0,
    chartLabel: getLabelFromTimePeriod(props.month),
  };
}
