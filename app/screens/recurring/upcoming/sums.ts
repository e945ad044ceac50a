import { getChargeAmount } from '~/models/recurring/getAmountForSubscriptionType';
import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';
import type { RecurringCharge } from '~/models/recurring/RecurringCharge';

interface Item {
  chargeAmount: number | null;
  paymentStatus: string | null;
  subscription: RecurringCharge & { useMinimumDue: boolean; minimumDue: { amount: number } | null };
}

const sum = (amounts: number[]): number => amounts.reduce((total, amount) => total + amount, 0);

/** Returns the sum of the amounts that the list of upcoming charges shows. */
export const sumCharges = (items: readonly Item[]): number =>
  sum(
    items.map(({ subscription, chargeAmount: amount, paymentStatus }) =>
      getChargeAmount({ ...subscription, amount }, isSubscriptionPaid(paymentStatus)),
    ),
  );

/**
 * Adds up the bills before payday. If `useMinimumDue` is set for a credit card bill, counts only
 * the minimum due.
 */
export const sumBillsBeforePayday = (items: readonly Item[]): number =>
  sum(
    items.map(({ subscription, paymentStatus }) =>
      subscription.useMinimumDue && subscription.minimumDue
        ? subscription.minimumDue.amount
        : getChargeAmount(subscription, isSubscriptionPaid(paymentStatus)),
    ),
  );
