// The chart components. `index.ts` does not export them, because the first screen shows no chart,
// but would load their drawing libraries. These are as large as the code of a whole screen.

export { AreaChart } from './chart/AreaChart';
export { AreaChartLine } from './chart/AreaChartLine';
export { ChartGrid } from './chart/ChartGrid';
export {
  chartInset,
  DEFAULT_CHART_HEIGHT,
  insetCombined,
  insetHorizontal,
  insetVertical,
  MISSING_DATA_COLOR,
} from './chart/chartMetrics';
export { ChartTouchArea } from './chart/ChartTouchArea';
export { DataPointDot } from './chart/DataPointDot';
export { DragLine } from './chart/DragLine';
export { EndMissingDataLine } from './chart/EndMissingDataLine';
export { StackedAreaChart } from './chart/StackedAreaChart';
export { StartMissingDataLine } from './chart/StartMissingDataLine';
export { useChartTouchPoints } from './chart/useChartTouchPoints';
export { type NetWorthChartData, useNetWorthChartData } from './chart/useNetWorthChartData';
export { YAxis } from './chart/YAxis';
