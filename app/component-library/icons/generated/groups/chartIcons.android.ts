import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const chartIcons = {
  barChart: onDemand<DrawingProps>(() => require('../drawings/BarChart').BarChart),
  bubbleChart: onDemand<DrawingProps>(() => require('../drawings/BubbleChart').BubbleChart),
  chartUp: onDemand<DrawingProps>(() => require('../drawings/ChartUp').ChartUp),
  dataSaver: onDemand<DrawingProps>(() => require('../drawings/DataSaver').DataSaver),
  donutLarge: onDemand<DrawingProps>(() => require('../drawings/DonutLarge').DonutLarge),
  insertChart: onDemand<DrawingProps>(() => require('../drawings/InsertChart').InsertChart),
  linearScale: onDemand<DrawingProps>(() => require('../drawings/LinearScale').LinearScale),
  multilineChart: onDemand<DrawingProps>(
    () => require('../drawings/MultilineChart').MultilineChart,
  ),
  pieChart: onDemand<DrawingProps>(() => require('../drawings/PieChart').PieChart),
  scatterPlot: onDemand<DrawingProps>(() => require('../drawings/ScatterPlot').ScatterPlot),
  score: onDemand<DrawingProps>(() => require('../drawings/Score').Score),
  showChart: onDemand<DrawingProps>(() => require('../drawings/ShowChart').ShowChart),
  tableChart: onDemand<DrawingProps>(() => require('../drawings/TableChart').TableChart),
  timeline: onDemand<DrawingProps>(() => require('../drawings/Timeline').Timeline),
};
