// The chart components need large drawing libraries. If `index.ts` exported them, the first screen
// would load these libraries without showing a chart.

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
