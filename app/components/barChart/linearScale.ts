export interface ScaledBar {
  /** In px. On the linear scale, a negative value has a negative height. */
  barHeight: number;
  isOutlier: boolean;
  isNegative: boolean;
}

export const calcLinearBarHeight = (value: number, maximum: number, height: number): ScaledBar => ({
  barHeight: (height * value) / (maximum || 1),
  isOutlier: value > maximum,
  isNegative: value < 0,
});

/**
 * Returns offsets of 0, because the grid lines of a linear scale are exactly at the top and in the
 * middle.
 */
export const calcLinearGridLineOffsets = () => ({ top: 0, middle: 0 });
