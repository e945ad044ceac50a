import type { RecurringCharge } from './RecurringCharge';

/**
 * Returns the lowest and highest amount of a fluctuating charge as positive numbers. Returns null
 * if one of them is missing or 0.
 */
export function getAmountRange(next: RecurringCharge['nextCharge']): [number, number] | null {
  if (!next?.chargeAmountFluctuates || !next.minAmount || !next.maxAmount) return null;
  // Paychecks have negative amounts, so their `minAmount` is the larger positive number.
  const ends = [Math.abs(next.minAmount), Math.abs(next.maxAmount)];
  return [Math.min(...ends), Math.max(...ends)];
}
