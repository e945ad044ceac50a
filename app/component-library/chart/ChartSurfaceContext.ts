import type { ScaleLinear } from 'd3-scale';
import type { CurveFactory } from 'd3-shape';
import { createContext } from 'react';

export interface ChartScales {
  /** From values to px. */
  x: ScaleLinear<number, number>;
  y: ScaleLinear<number, number>;
  /** The path through the data. */
  line: string;
  curve: CurveFactory;
  /** The values that the axis names. */
  ticks: readonly number[];
}

/** What everything drawn on a chart goes by; null outside of one. */
export const ChartSurfaceContext = createContext<ChartScales | null>(null);
