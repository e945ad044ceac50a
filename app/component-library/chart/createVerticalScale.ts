import { scaleLinear } from 'd3-scale';
import type { ChartInset } from './chartMetrics';

interface Options {
  values: readonly number[];
  /** The outermost values where absent. */
  min: number | undefined;
  max: number | undefined;
  height: number;
  inset: ChartInset;
}

/** Axis and chart share it, so that labels stand beside their lines. */
export const createVerticalScale = ({
  values,
  min = Math.min(...values),
  max = Math.max(...values),
  height,
  inset,
}: Options) =>
  // Where both ends are the same, everything lies in the middle.
  scaleLinear([min, max], [height - (inset.bottom ?? 0), inset.top ?? 0]);
