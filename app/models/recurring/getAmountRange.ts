import type { RecurringCharge } from './RecurringCharge';

/** The two ends of a fluctuating charge, without signs. A range that starts or ends at 0 says nothing. */
export const getAmountRange = (next: RecurringCharge['nextCharge']): [number, number] | null =>
  next?.chargeAmountFluctuates && next.minAmount && next.maxAmount
    ? [Math.abs(next.minAmount), Math.abs(next.maxAmount)]
    : null;
