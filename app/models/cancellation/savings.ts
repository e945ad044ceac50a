/*
 * Turns the last charge of a subscription, in cents, and its number of charges per year into the
 * texts about possible savings. A missing last charge yields no amount, and the subtitle then
 * speaks of “money” in general.
 */
import { getMonthlyAmount } from '~/models/recurring/getMonthlyAmount';
import { formatCurrency } from '~/utilities/money/formatCurrency';

export type Charged =
  { frequency?: number | null; lastTransaction?: { amount: number } | null } | null | undefined;

/**
 * Returns the yearly cost, for example `$215.88 per year`. If the frequency is unknown, returns the
 * amount of the last charge.
 */
export function getAmountSaved(subscription: Charged): string | null {
  if (!subscription?.lastTransaction) return null;
  const { frequency, lastTransaction } = subscription;
  // An unknown or zero frequency counts as one charge, so 1599 gives $15.99 instead of $0.
  const amount = formatCurrency({ amount: lastTransaction.amount * (frequency || 1) });
  return frequency ? `${amount} per year` : amount;
}

export function getCancellationSubtitle(subscription: Charged): string {
  const saved = getAmountSaved(subscription);
  return `You could save ${saved ? `up to ${saved}` : 'money'} by canceling your subscription.`;
}

export function getMonthlySaving(subscription: Charged): string | undefined {
  // Without a frequency there is nothing to spread over the months, so no figure is returned.
  if (!subscription?.lastTransaction || !subscription.frequency) return undefined;
  const { amount } = subscription.lastTransaction;
  return formatCurrency({ amount: getMonthlyAmount(amount, subscription.frequency) });
}
