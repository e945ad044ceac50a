import { baseUnit } from '../styling/baseUnits';

// All sizes are in px.

export const DEFAULT_CHART_HEIGHT = 120;

export interface ChartInset {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
}

export const insetVertical = { top: baseUnit, bottom: baseUnit };
export const insetHorizontal = { left: 0, right: 2 * baseUnit };
export const insetCombined = { ...insetVertical, ...insetHorizontal };
export const chartInset = {
  top: 2 * baseUnit,
  bottom: 2 * baseUnit,
  left: 2 * baseUnit,
  right: 2 * baseUnit,
};

/**
 * Time after which a resting finger selects a point of the chart and no longer scrolls the page.
 */
export const PRESS_MS = 200;

export const MISSING_DATA_COLOR = 'qz-color-fill-disabled';
