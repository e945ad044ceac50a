import type { RecurringCharge } from './RecurringCharge';

/**
 * Chooses which of a charge’s amounts to show, in cents. Skips amounts that are missing, but not an
 * amount of 0.
 */
export function getAmountForSubscriptionType(
  active: RecurringCharge['active'],
  manual: RecurringCharge['manual'],
  amount: RecurringCharge['amount'],
  nextCharge: RecurringCharge['nextCharge'],
  lastTransaction: RecurringCharge['lastTransaction'],
  paid = false,
): number {
  const last = lastTransaction?.amount;
  if (paid && amount != null) return amount;
  if (!active && last != null) return last;
  if (manual && amount != null) return amount;
  return nextCharge?.chargeAmount ?? last ?? amount ?? 0;
}

export const getChargeAmount = (charge: RecurringCharge, paid = false): number =>
  getAmountForSubscriptionType(
    charge.active,
    charge.manual,
    charge.amount,
    charge.nextCharge,
    charge.lastTransaction,
    paid,
  );
