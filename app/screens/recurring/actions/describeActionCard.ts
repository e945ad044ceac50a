/*
 * Builds the text of an action's card. A bundled charge whose store is known gets the store's
 * names when the action is to manage it; other cases get the offer to lower the bill, with figures
 * if an amount is known.
 */
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { type ActionSubscription, SubscriptionActionId } from './SUBSCRIPTION_ACTIONS';

const SAVING_SHARE = 0.2;
const PERIODS: Partial<Record<number, string>> = { 12: '/mo', 1: '/yr' };

export const frequencyToPeriod = (frequency: number | null): string =>
  PERIODS[frequency ?? 0] ?? '';

export function describeActionCard(
  id: SubscriptionActionId,
  subscription: Pick<
    ActionSubscription,
    'bundledSubscriptionType' | 'expected_next_amount' | 'frequency'
  >,
  lastChargeAmount: number | undefined,
): { headline: string; description: string } {
  const store = subscription.bundledSubscriptionType;
  if (id === SubscriptionActionId.MANAGE_BUNDLED_SUBSCRIPTION && store) {
    return {
      headline: `Manage ${store.serviceName} subscriptions`,
      description: `Tap below to view, manage, or cancel your ${store.storeName} subscriptions.`,
    };
  }
  const headline = 'Let us lower this for you!';
  // The last real charge wins over the expected one. A last charge of 0 counts as known, because
  // `??` skips only null and undefined.
  const amount = lastChargeAmount ?? subscription.expected_next_amount;
  if (amount === null)
    return { headline, description: 'You may be able to lower this bill by 20%.' };
  const price = formatCurrency({ amount }) + frequencyToPeriod(subscription.frequency);
  // An amount of 1599 gives 319.8, which is rounded to 320 before formatting.
  const saving = formatCurrency({ amount: Math.round(amount * SAVING_SHARE) });
  return {
    headline,
    description: `You pay ${price}. You may be able to lower this bill by ${saving}.`,
  };
}
