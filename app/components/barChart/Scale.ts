/*
 * Groups the functions that belong to one scale, so that bars, grid lines and axis labels chosen
 * by the same name agree with each other.
 */
import { calcExponentialBarHeight, calcExponentialGridLineOffsets } from './exponentialScale';
import {
  renderMoneyLinearHorizontalLabels,
  renderNumericExponentialHorizontalLabels,
} from './horizontalLabels';
import { calcLinearBarHeight, calcLinearGridLineOffsets } from './linearScale';

/**
 * Both entries can be called with the same arguments. The linear functions ignore those they do
 * not need.
 */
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
