import { getChargeAmount } from '~/models/recurring/getAmountForSubscriptionType';
import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';
import type { RecurringCharge } from '~/models/recurring/RecurringCharge';

interface Item {
  chargeAmount: number | null;
  paymentStatus: string | null;
  subscription: RecurringCharge & { useMinimumDue: boolean; minimumDue: { amount: number } | null };
}

const sum = (amounts: number[]): number => amounts.reduce((total, amount) => total + amount, 0);

/** The amounts that the cards show. */
export const sumCharges = (items: readonly Item[]): number =>
  sum(
    items.map(({ subscription, chargeAmount: amount, paymentStatus }) =>
      getChargeAmount({ ...subscription, amount }, isSubscriptionPaid(paymentStatus)),
    ),
  );

/** What will leave checking: a card counts with its minimum where the user has chosen that. */
export const sumBillsBeforePayday = (items: readonly Item[]): number =>
  sum(
    items.map(({ subscription, paymentStatus }) =>
      subscription.useMinimumDue && subscription.minimumDue
        ? subscription.minimumDue.amount
        : getChargeAmount(subscription, isSubscriptionPaid(paymentStatus)),
    ),
  );
