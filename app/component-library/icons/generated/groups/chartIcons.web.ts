import { onDemand } from '~/component-library/icons/onDemand';
import { BarChart } from '../drawings/BarChart';

export const chartIcons = {
  barChart: BarChart,
  bubbleChart: onDemand(async () => (await import('../drawings/BubbleChart')).BubbleChart),
  chartUp: onDemand(async () => (await import('../drawings/ChartUp')).ChartUp),
  dataSaver: onDemand(async () => (await import('../drawings/DataSaver')).DataSaver),
  donutLarge: onDemand(async () => (await import('../drawings/DonutLarge')).DonutLarge),
  insertChart: onDemand(async () => (await import('../drawings/InsertChart')).InsertChart),
  linearScale: onDemand(async () => (await import('../drawings/LinearScale')).LinearScale),
  multilineChart: onDemand(async () => (await import('../drawings/MultilineChart')).MultilineChart),
  pieChart: onDemand(async () => (await import('../drawings/PieChart')).PieChart),
  scatterPlot: onDemand(async () => (await import('../drawings/ScatterPlot')).ScatterPlot),
  score: onDemand(async () => (await import('../drawings/Score')).Score),
  showChart: onDemand(async () => (await import('../drawings/ShowChart')).ShowChart),
  tableChart: onDemand(async () => (await import('../drawings/TableChart')).TableChart),
  timeline: onDemand(async () => (await import('../drawings/Timeline')).Timeline),
};
