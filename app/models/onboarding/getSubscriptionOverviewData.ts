/*
 * Builds the rows and texts of a subscription overview from recurring charges. Charges of the
 * service types subscription and bundled pass the filter, and toItem turns each into a row. The
 * total is computed from the same filtered charges, and the savings from the yearly amounts of the
 * rows, so both cover the same set.
 */
import { calculateTotalAmount } from '~/models/recurring/calculateTotalAmount';
import { getChargeAmount } from '~/models/recurring/getAmountForSubscriptionType';
import { getMonthlyAmount } from '~/models/recurring/getMonthlyAmount';
import type { RecurringCharge } from '~/models/recurring/RecurringCharge';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Charge extends Omit<RecurringCharge, 'lastTransaction'> {
  service?: { name: string } | null;
  lastTransaction?: { amount: number; account?: { id: string; name?: string } | null } | null;
}

function toItem<Node extends Charge>(node: Node) {
  const amount = getChargeAmount(node);
  // Only a missing frequency becomes 1, and 0 stays 0. A charge of 12,000 cents without a
  // frequency therefore costs 1,000 a month and 12,000 a year.
  const frequency = node.frequency ?? 1;
  // An irregular charge has a frequency of 0 and no monthly cost, so the full amount is shown.
  const monthly = frequency > 0 ? getMonthlyAmount(amount, frequency) : amount;
  return {
    node,
    name: node.custom_name || (node.service?.name ?? ''),
    yearlyAmount: amount * frequency,
    recurringChargeText: `${formatWholeAmount(monthly)} / month`,
    billedFrequencyText:
      frequency === 12 ? null : `Billed ${formatFrequency(node.frequency, true).toLowerCase()}`,
    accountId: node.lastTransaction?.account?.id ?? null,
  };
}

/**
 * `subscriptionSavingsText` is what the user would save per year by canceling the most expensive
 * subscription.
 */
export function getSubscriptionOverviewData<Node extends Charge>(charges: readonly Node[]) {
  const nodes = charges.filter(
    ({ service_type: type }) => type === 'subscription' || type === 'bundled',
  );
  const subscriptions = nodes.map(toItem);
  // The leading 0 keeps Math.max from returning -Infinity for an empty list, and a result of 0
  // then gives a null savings text.
  const largest = Math.max(0, ...subscriptions.map(({ yearlyAmount }) => yearlyAmount));
  return {
    subscriptions,
    subscriptionTotalText: formatWholeAmount(calculateTotalAmount(nodes)),
    subscriptionSavingsText: largest > 0 ? formatWholeAmount(largest) : null,
  };
}
