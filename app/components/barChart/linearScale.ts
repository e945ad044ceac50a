export interface ScaledBar {
  /** In px. Negative if the value is negative. */
  barHeight: number;
  isOutlier: boolean;
  isNegative: boolean;
}

export const calcLinearBarHeight = (value: number, maximum: number, height: number): ScaledBar => ({
  barHeight: (height * value) / (maximum || 1),
  isOutlier: value > maximum,
  isNegative: value < 0,
});

/** Returns how far the grid lines are moved from the top and the middle of the chart, in px. */
export const calcLinearGridLineOffsets = () => ({ top: 0, middle: 0 });
