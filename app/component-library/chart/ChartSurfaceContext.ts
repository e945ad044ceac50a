import type { ScaleLinear } from 'd3-scale';
import type { CurveFactory } from 'd3-shape';
import { createContext } from 'react';

export interface ChartScales {
  /** `x` and `y` convert values to px. */
  x: ScaleLinear<number, number>;
  y: ScaleLinear<number, number>;
  /** The SVG path through the data points. */
  line: string;
  curve: CurveFactory;
  /** The values at which the chart has grid lines. */
  ticks: readonly number[];
}

/** The scales of the surrounding chart. Null outside of a chart. */
export const ChartSurfaceContext = createContext<ChartScales | null>(null);
