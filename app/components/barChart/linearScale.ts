export interface ScaledBar {
  /** In px, with the value's sign. */
  barHeight: number;
  isOutlier: boolean;
  isNegative: boolean;
}

export const calcLinearBarHeight = (value: number, maximum: number, height: number): ScaledBar => ({
  barHeight: (height * value) / (maximum || 1),
  isOutlier: value > maximum,
  isNegative: value < 0,
});

/** How far the grid lines lie from the top and from half the height. */
export const calcLinearGridLineOffsets = () => ({ top: 0, middle: 0 });
