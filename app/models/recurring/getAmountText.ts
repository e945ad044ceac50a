/*
 * Formats the amount of a recurring charge. A usable range takes precedence over any single
 * amount, even for a paid charge; otherwise the amount is chosen by getAmountForSubscriptionType.
 * Signs are dropped in both cases, and only isIncome adds a plus.
 */
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

import { getAmountForSubscriptionType } from './getAmountForSubscriptionType';
import { getAmountRange } from './getAmountRange';
import type { RecurringCharge } from './RecurringCharge';

const LARGEST_WITH_CENTS = 99_900;

export function getAmountText(
  active: RecurringCharge['active'],
  manual: RecurringCharge['manual'],
  nextCharge: RecurringCharge['nextCharge'],
  isIncome: boolean | null | undefined,
  amount: RecurringCharge['amount'],
  lastTransaction: RecurringCharge['lastTransaction'],
  paid = false,
): string {
  const prefix = isIncome ? '+' : '';
  const range = getAmountRange(nextCharge);
  if (range) {
    return prefix + range.map(formatWholeAmount).join('-');
  }
  const size = Math.abs(
    getAmountForSubscriptionType(active, manual, amount, nextCharge, lastTransaction, paid),
  );
  // The limit is in cents: 99,900 still reads $999.00, while 99,901 reads $999.
  const shorten = size > LARGEST_WITH_CENTS ? 'dollars' : null;
  return prefix + formatCurrency({ amount: size, shorten });
}
