export interface SteppedRange {
  minimum: number;
  maximum: number;
  step: number;
}

// Rounds values to this many decimal places, because three steps of 0.1 add up to
// 0.30000000000000004.
const DECIMALS = 10;

/**
 * Returns the nearest step in the range. The user can always choose the maximum, even if it lies
 * between two steps.
 */
export function snapToStep(value: number, { minimum, maximum, step }: SteppedRange): number {
  if (value >= maximum) return maximum;
  if (!(value > minimum)) return minimum;
  const snapped = step > 0 ? minimum + Math.round((value - minimum) / step) * step : value;
  return Math.min(maximum, Number(snapped.toFixed(DECIMALS)));
}

/** Returns the position of a value in the range, from 0 to 1. */
export function toFraction(value: number, { minimum, maximum }: SteppedRange): number {
  return maximum > minimum ? (value - minimum) / (maximum - minimum) : 0;
}

export const toStepIndex = (value: number, { minimum, step }: SteppedRange): number =>
  step > 0 ? Math.round((value - minimum) / step) : 0;
