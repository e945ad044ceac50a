import { getChargeAmount } from './getAmountForSubscriptionType';
import { getAmountRange } from './getAmountRange';
import type { RecurringCharge } from './RecurringCharge';

/** What the charges cost in a year, or once each. The middle of a range may leave half a cent. */
export const calculateTotalAmount = (charges: readonly RecurringCharge[], yearly = true): number =>
  charges.reduce((total, charge) => {
    const range = getAmountRange(charge.nextCharge);
    const amount = range ? (range[0] + range[1]) / 2 : getChargeAmount(charge);
    return total + amount * (yearly ? (charge.frequency ?? 1) : 1);
  }, 0);
