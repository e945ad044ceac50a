import type { RecurringCharge } from './RecurringCharge';

/**
 * Returns the lowest and highest amount of a fluctuating charge as positive numbers. Returns null
 * if one of them is missing or 0.
 */
export function getAmountRange(next: RecurringCharge['nextCharge']): [number, number] | null {
  if (!next?.chargeAmountFluctuates || !next.minAmount || !next.maxAmount) return null;
  // The amounts of a paycheck are negative, so without sorting, -60 to -40 would become 60 to 40.
  const ends = [Math.abs(next.minAmount), Math.abs(next.maxAmount)];
  return [Math.min(...ends), Math.max(...ends)];
}
