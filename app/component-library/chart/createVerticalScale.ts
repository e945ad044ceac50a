import { scaleLinear } from 'd3-scale';
import type { ChartInset } from './chartMetrics';

interface Options {
  values: readonly number[];
  /** `min` and `max` default to the lowest and highest of `values`. */
  min: number | undefined;
  max: number | undefined;
  height: number;
  inset: ChartInset;
}

/**
 * Creates a scale that converts values to px. Charts and axes both use it, so that labels align
 * with grid lines.
 */
export const createVerticalScale = ({
  values,
  min = Math.min(...values),
  max = Math.max(...values),
  height,
  inset,
}: Options) =>
  // If `min` and `max` are equal, the scale puts every value in the middle of the chart.
  scaleLinear([min, max], [height - (inset.bottom ?? 0), inset.top ?? 0]);
