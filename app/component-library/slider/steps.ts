export interface SteppedRange {
  minimum: number;
  maximum: number;
  step: number;
}

// Steps such as 0.1 add up to values such as 0.30000000000000004.
const DECIMALS = 10;

/** The value of the range that lies nearest. The upper end counts even if no step meets it. */
export function snapToStep(value: number, { minimum, maximum, step }: SteppedRange): number {
  if (value >= maximum) return maximum;
  if (!(value > minimum)) return minimum;
  const snapped = step > 0 ? minimum + Math.round((value - minimum) / step) * step : value;
  return Math.min(maximum, Number(snapped.toFixed(DECIMALS)));
}

/** How far along the range a value lies, from 0 to 1. */
export function toFraction(value: number, { minimum, maximum }: SteppedRange): number {
  return maximum > minimum ? (value - minimum) / (maximum - minimum) : 0;
}

/** Where the value stands among the steps, from 0. */
export const toStepIndex = (value: number, { minimum, step }: SteppedRange): number =>
  step > 0 ? Math.round((value - minimum) / step) : 0;
