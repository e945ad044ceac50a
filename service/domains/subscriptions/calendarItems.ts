import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { TransactionRow } from '../transactions/rows.ts';
import { dueDays } from './schedule.ts';
import { nextCharge, subscriptions, type SubscriptionRow } from './subscriptions.ts';

export interface CalendarItem {
  __typename: 'SubscriptionCalendarItem';
  id: string;
  chargeDate: string;
  chargeAmount: number | null;
  chargeAmountIsEstimate: boolean;
  chargeAmountFluctuates: boolean;
  paymentStatus: string | null;
  subscription: SubscriptionRow;
  transaction: TransactionRow | null;
}

function itemOn(
  subscription: SubscriptionRow,
  chargeDate: string,
  more: Partial<CalendarItem>,
): CalendarItem {
  return {
    __typename: 'SubscriptionCalendarItem',
    id: `charge_${subscription.id}_${chargeDate}`,
    chargeDate,
    chargeAmount: null,
    chargeAmountIsEstimate: false,
    chargeAmountFluctuates: false,
    paymentStatus: null,
    subscription,
    transaction: null,
    ...more,
  };
}

function expectedItems(
  context: ServiceContext,
  subscription: SubscriptionRow,
  from: string,
  to: string,
  isMarkedPaid: (subscriptionId: string, day: string) => boolean,
): CalendarItem[] {
  const next = nextCharge(context, subscription);
  if (!next?.chargeDate || !subscription.frequency) return [];
  // A bill that the user pays by hand has no transactions: its past days are expected ones too.
  const isByHand = subscription.manual && subscription.latest.length === 0;
  const start = isByHand ? (subscription.start_date ?? next.chargeDate) : next.chargeDate;
  const days = dueDays(
    {
      frequency: subscription.frequency,
      anchor: subscription.liability_account_id ? next.chargeDate : subscription.anchor_date!,
      isIncome: Boolean(subscription.is_income),
    },
    start > from ? start : from,
    to,
  );
  const { chargeAmount, chargeAmountIsEstimate, chargeAmountFluctuates } = next;
  return days.map((day) =>
    itemOn(subscription, day, {
      chargeAmount,
      chargeAmountIsEstimate:
        chargeAmountIsEstimate ||
        (subscription.liability_account_id !== null && day !== next.chargeDate),
      chargeAmountFluctuates,
      paymentStatus: isMarkedPaid(subscription.id, day) ? 'paid' : null,
    }),
  );
}

/** What was charged and what is expected, from `from` to `to`, both included, by date. */
export function calendarItems(context: ServiceContext, from: string, to: string): CalendarItem[] {
  const userId = requireHousehold(context);
  const visible = [...subscriptions(context).values()].filter((row) => row.visible);
  const byId = new Map(visible.map((row) => [row.id, row]));

  const charged = context.db
    .prepare(
      `SELECT * FROM transactions WHERE user_id = ? AND hidden = 0 AND date BETWEEN ? AND ?
         AND subscription_id IS NOT NULL ORDER BY date, sequence`,
    )
    .all(userId, from, to) as unknown as TransactionRow[];
  const items = charged.flatMap((transaction) => {
    const subscription = byId.get(String(transaction.subscription_id));
    if (!subscription) return [];
    return itemOn(subscription, transaction.date, {
      id: `charge_${transaction.id}`,
      chargeAmount: transaction.amount,
      paymentStatus: transaction.pending ? 'payment_pending' : 'paid',
      transaction: { ...transaction, __typename: 'Transaction' },
    });
  });

  const paid = new Set(
    context.db
      .prepare(
        `SELECT subscription_id || ' ' || charge_date AS charge FROM subscription_payments
         WHERE subscription_id IN (SELECT id FROM subscriptions WHERE user_id = ?)`,
      )
      .all(userId)
      .map((row) => row['charge']),
  );
  const isMarkedPaid = (id: string, day: string) => paid.has(`${id} ${day}`);
  for (const subscription of visible) {
    items.push(...expectedItems(context, subscription, from, to, isMarkedPaid));
  }
  return items.sort((a, b) =>
    a.chargeDate < b.chargeDate ? -1 : Number(a.chargeDate > b.chargeDate),
  );
}
