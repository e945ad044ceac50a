import { getAmountText } from './getAmountText';
import type { RecurringCharge } from './RecurringCharge';

export interface RecurringValue {
  text: string;
  color: 'qz-color-text-semantic-success' | 'qz-color-text-default';
}

/**
 * Returns the amount of a recurring charge as text. Adds a `~` to an estimate, but not to a range
 * such as `$40-$60`.
 */
export function getRecurringValue(...amounts: Parameters<typeof getAmountText>): RecurringValue {
  const [, , nextCharge, isIncome, , , paid] = amounts;
  const isRough = nextCharge?.chargeAmountIsEstimate && !nextCharge.chargeAmountFluctuates && !paid;
  return {
    text: `${isRough ? '~ ' : ''}${getAmountText(...amounts)}`,
    color: isIncome ? 'qz-color-text-semantic-success' : 'qz-color-text-default',
  };
}

export const getSubscriptionRecurringValue = (
  charge: RecurringCharge & { isIncome?: boolean | null | undefined },
  chargeAmount?: number | null,
  paid = false,
): RecurringValue =>
  getRecurringValue(
    charge.active,
    charge.manual,
    charge.nextCharge,
    charge.isIncome,
    chargeAmount,
    charge.lastTransaction,
    paid,
  );
