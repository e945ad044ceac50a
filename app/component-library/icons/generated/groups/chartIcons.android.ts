/*
 * Maps chart icon keys to drawings for Android through synchronous loaders. DrawingProps is a
 * type-only import, erased when compiled, so it adds no runtime dependency on createDrawing.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * The module path and the export name after it must both match the drawing's file, for example
 * ScatterPlot twice for scatterPlot. The compiler does not check the export name on a require
 * result, so a typo there would yield undefined at run time.
 */
export const chartIcons = {
  barChart: drawOnDemand<DrawingProps>(() => require('../drawings/BarChart').BarChart),
  bubbleChart: drawOnDemand<DrawingProps>(() => require('../drawings/BubbleChart').BubbleChart),
  chartUp: drawOnDemand<DrawingProps>(() => require('../drawings/ChartUp').ChartUp),
  dataSaver: drawOnDemand<DrawingProps>(() => require('../drawings/DataSaver').DataSaver),
  donutLarge: drawOnDemand<DrawingProps>(() => require('../drawings/DonutLarge').DonutLarge),
  insertChart: drawOnDemand<DrawingProps>(() => require('../drawings/InsertChart').InsertChart),
  linearScale: drawOnDemand<DrawingProps>(() => require('../drawings/LinearScale').LinearScale),
  multilineChart: drawOnDemand<DrawingProps>(
    () => require('../drawings/MultilineChart').MultilineChart,
  ),
  pieChart: drawOnDemand<DrawingProps>(() => require('../drawings/PieChart').PieChart),
  scatterPlot: drawOnDemand<DrawingProps>(() => require('../drawings/ScatterPlot').ScatterPlot),
  score: drawOnDemand<DrawingProps>(() => require('../drawings/Score').Score),
  showChart: drawOnDemand<DrawingProps>(() => require('../drawings/ShowChart').ShowChart),
  tableChart: drawOnDemand<DrawingProps>(() => require('../drawings/TableChart').TableChart),
  timeline: drawOnDemand<DrawingProps>(() => require('../drawings/Timeline').Timeline),
};
