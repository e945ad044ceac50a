import { getChargeAmount } from './getAmountForSubscriptionType';
import { getAmountRange } from './getAmountRange';
import type { RecurringCharge } from './RecurringCharge';

/**
 * Returns the cost of the charges per year or, if `yearly` is false, the sum of their amounts. May
 * contain half a cent, because a fluctuating charge counts with the middle of its range.
 */
export const calculateTotalAmount = (charges: readonly RecurringCharge[], yearly = true): number =>
  charges.reduce((total, charge) => {
    const range = getAmountRange(charge.nextCharge);
    const amount = range ? (range[0] + range[1]) / 2 : getChargeAmount(charge);
    return total + amount * (yearly ? (charge.frequency ?? 1) : 1);
  }, 0);
