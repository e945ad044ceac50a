import type { RecurringCharge } from './RecurringCharge';

/** The two ends of a fluctuating charge, without signs. A range that starts or ends at 0 says nothing. */
export function getAmountRange(next: RecurringCharge['nextCharge']): [number, number] | null {
  if (!next?.chargeAmountFluctuates || !next.minAmount || !next.maxAmount) return null;
  // Paychecks are negative, so their minimum is the larger one.
  const ends = [Math.abs(next.minAmount), Math.abs(next.maxAmount)];
  return [Math.min(...ends), Math.max(...ends)];
}
