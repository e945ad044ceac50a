import { calcExponentialBarHeight, calcExponentialGridLineOffsets } from './exponentialScale';
import {
  renderMoneyLinearHorizontalLabels,
  renderNumericExponentialHorizontalLabels,
} from './horizontalLabels';
import { calcLinearBarHeight, calcLinearGridLineOffsets } from './linearScale';

/** How a value becomes a height, and what the axis says of it. */
export const Scale = {
  MoneyLinear: {
    calcBarHeight: calcLinearBarHeight,
    calcGridLineOffsets: calcLinearGridLineOffsets,
    renderHorizontalLabels: renderMoneyLinearHorizontalLabels,
  },
  NumericExponential: {
    calcBarHeight: calcExponentialBarHeight,
    calcGridLineOffsets: calcExponentialGridLineOffsets,
    renderHorizontalLabels: renderNumericExponentialHorizontalLabels,
  },
} as const;

export type ScaleName = keyof typeof Scale;
