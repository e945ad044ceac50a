import { shiftDecimal } from './shiftDecimal';

/** Converts cents to whole dollars, rounded toward zero. */
export const centsToFloorDollars = (cents: number): number =>
  // Adding zero turns the "-0" of a small negative amount into 0.
  Number.parseInt(shiftDecimal(cents, -2), 10) + 0;
