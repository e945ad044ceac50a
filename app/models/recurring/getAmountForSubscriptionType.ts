import type { RecurringCharge } from './RecurringCharge';

/** Which of a charge's several amounts is the one to show, in cents. An amount of 0 is an amount. */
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

/** The same for a whole record. */
export const getChargeAmount = (charge: RecurringCharge, paid = false): number =>
  getAmountForSubscriptionType(
    charge.active,
    charge.manual,
    charge.amount,
    charge.nextCharge,
    charge.lastTransaction,
    paid,
  );
