/*
 * Maps the same chart keys for web. The bar chart drawing is bundled with the map, while the rest
 * arrive through dynamic imports when their loaders run.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { BarChart } from '../drawings/BarChart';

/**
 * Values differ in kind: barChart is the drawing itself, the others are whatever drawOnDemand
 * returns. Code using the map should treat them alike and not rely on either form. Here import()
 * is typed, so a misspelled export name fails at compile time.
 */
export const chartIcons = {
  barChart: BarChart,
  bubbleChart: drawOnDemand(async () => (await import('../drawings/BubbleChart')).BubbleChart),
  chartUp: drawOnDemand(async () => (await import('../drawings/ChartUp')).ChartUp),
  dataSaver: drawOnDemand(async () => (await import('../drawings/DataSaver')).DataSaver),
  donutLarge: drawOnDemand(async () => (await import('../drawings/DonutLarge')).DonutLarge),
  insertChart: drawOnDemand(async () => (await import('../drawings/InsertChart')).InsertChart),
  linearScale: drawOnDemand(async () => (await import('../drawings/LinearScale')).LinearScale),
  multilineChart: drawOnDemand(async () => (await import('../drawings/MultilineChart')).MultilineChart),
  pieChart: drawOnDemand(async () => (await import('../drawings/PieChart')).PieChart),
  scatterPlot: drawOnDemand(async () => (await import('../drawings/ScatterPlot')).ScatterPlot),
  score: drawOnDemand(async () => (await import('../drawings/Score')).Score),
  showChart: drawOnDemand(async () => (await import('../drawings/ShowChart')).ShowChart),
  tableChart: drawOnDemand(async () => (await import('../drawings/TableChart')).TableChart),
  timeline: drawOnDemand(async () => (await import('../drawings/Timeline')).Timeline),
};
