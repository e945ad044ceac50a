/*
 * Builds a calendar of bill payments from three sources: bank transactions, days the user marked
 * as paid, and due days still expected. The sources must not overlap, so a transaction displaces a
 * nearby mark, and a mark displaces the expected charge of its day. `calendarItems` gathers them
 * and cuts the result to the requested range. Days are ISO strings, so comparing them as text also
 * orders them by date.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import type { TransactionRow } from '../transactions/rows.ts';
import {
  expectedAmount,
  halfPeriod,
  isMarkedPaid,
  LATE_DAYS,
  nextCharge,
  scheduleOf,
} from './nextCharge.ts';
import { dueDays } from './schedule.ts';
import { IS_PAYMENT, type SubscriptionRow, subscriptions } from './subscriptions.ts';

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

/**
 * Fills in the defaults of an item. `more` is spread last, so it can replace any of them,
 * including the id: items for transactions use the transaction's id.
 */
function itemOn(
  subscription: SubscriptionRow,
  chargeDate: string,
  more: Partial<CalendarItem>,
): CalendarItem {
  return {
    __typename: 'SubscriptionCalendarItem',
    id: `charge_${subscription._id}_${chargeDate}`,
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
): CalendarItem[] {
  const next = nextCharge(context, subscription)?.chargeDate;
  const schedule = scheduleOf(context, subscription);
  // Without a next charge or a schedule there is nothing to predict.
  if (!next || !schedule) return [];

  // For a manual bill without transactions, includes past due days, because nothing shows whether
  // they are paid.
  const isPaidByHand = subscription.manual && subscription.latest.length === 0;
  const since = isPaidByHand ? (subscription.start_date ?? next) : next;
  // Takes the earlier day, so that a start date after the next charge doesn't hide that charge.
  // With a start on 2027-02-10, a next charge on 2027-04-10 and `from` on 2027-03-01, the list
  // begins on 2027-03-01.
  const start = since < next ? since : next;
  return dueDays(schedule, start > from ? start : from, to)
    .filter((day) => !isMarkedPaid(context, subscription, day))
    .map((day) => itemOn(subscription, day, expectedAmount(context, subscription, day)));
}

/**
 * Lists the due days that the user marked as paid. Once the bank shows the payment, its transaction
 * replaces the mark.
 */
function markedItems(subscription: SubscriptionRow, charged: TransactionRow[]): CalendarItem[] {
  // A payment may come up to half a period before the marked day, but only `late` days after it.
  // Capping `late` at half a period keeps the next period's payment from replacing this mark. With
  // a half period of 15 days, a mark on 2027-03-20 accepts payments from 2027-03-05.
  const early = halfPeriod(subscription);
  const late = Math.min(LATE_DAYS, early);
  const isCharged = (day: string) =>
    charged.some(
      ({ subscription_id: number, date, amount }) =>
        number === subscription._id &&
        amount > 0 &&
        date >= addDays(day, -early) &&
        date <= addDays(day, late),
    );
  // Marks outside the requested range are still included here, and `calendarItems` drops them at
  // the end.
  return [...subscription.markedPaid]
    .filter(([day]) => !isCharged(day))
    .map(([day, chargeAmount]) =>
      itemOn(subscription, day, { chargeAmount, paymentStatus: 'paid' }),
    );
}

/** Lists past payments and expected charges from `from` to `to`, both included, sorted by date. */
export function calendarItems(context: ServiceContext, from: string, to: string): CalendarItem[] {
  const visible = [...subscriptions(context).values()].filter((row) => row.visible);
  const byNumber = new Map<unknown, SubscriptionRow>(visible.map((row) => [row._id, row]));

  const marked = visible.filter(({ markedPaid }) => markedPaid.size > 0);
  // The query reaches beyond the range, because a payment shortly before `from` or after `to` can
  // replace a mark inside it. The 0 keeps the result finite when no bill has marks.
  const earliest = Math.max(0, ...marked.map(halfPeriod));
  const charged = context.db
    .prepare(
      `SELECT * FROM transactions WHERE user_id = ? AND ${IS_PAYMENT} AND date BETWEEN ? AND ?
         AND subscription_id IS NOT NULL ORDER BY date, sequence`,
    )
    .all(
      requireHousehold(context),
      addDays(from, -earliest),
      addDays(to, LATE_DAYS),
    ) as unknown as TransactionRow[];
  const items = charged.flatMap((transaction) => {
    const subscription = byNumber.get(transaction.subscription_id);
    // Skips payments of subscriptions that aren't visible.
    if (!subscription) return [];
    return itemOn(subscription, transaction.date, {
      id: `charge_${transaction.id}`,
      chargeAmount: transaction.amount,
      paymentStatus: transaction.pending ? 'payment_pending' : 'paid',
      transaction: { ...transaction, __typename: 'Transaction' },
    });
  });
  for (const row of visible) {
    items.push(...markedItems(row, charged), ...expectedItems(context, row, from, to));
  }
  // Removes the extra payments that were fetched only to check marks. The sort is stable, so on
  // the same day payments stay ahead of marks and expected charges.
  return items
    .filter(({ chargeDate }) => chargeDate >= from && chargeDate <= to)
    .sort((a, b) => (a.chargeDate < b.chargeDate ? -1 : Number(a.chargeDate > b.chargeDate)));
}
