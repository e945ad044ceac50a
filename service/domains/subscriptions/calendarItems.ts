import { requireHousehold, type ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import type { TransactionRow } from '../transactions/rows.ts';
import {
  expectedAmount,
  firstUnsettledDay,
  halfPeriod,
  nextCharge,
  scheduleOf,
} from './nextCharge.ts';
import { dueDays } from './schedule.ts';
import { IS_PAYMENT, type SubscriptionRow, subscriptions } from './subscriptions.ts';

/** Weekends, holidays and slow banks: a charge may still come this many days after its due day. */
const LATE_DAYS = 7;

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

/** A bill that its bank has yet to show is still owed, until it seems to have been skipped. */
function firstExpectedDay(context: ServiceContext, row: SubscriptionRow, next: string): string {
  // A bill that the user pays by hand has no transactions: its past days are expected ones too.
  if (row.manual && row.latest.length === 0) return row.start_date ?? next;
  const unsettled = firstUnsettledDay(context, row);
  // A card's own bank says what is due on it.
  if (!unsettled || row.is_income || row.liability_account_id) return next;
  const earliest = addDays(context.now().toISODate()!, -LATE_DAYS);
  return unsettled > earliest ? unsettled : earliest;
}

function expectedItems(
  context: ServiceContext,
  subscription: SubscriptionRow,
  from: string,
  to: string,
): CalendarItem[] {
  const next = nextCharge(context, subscription)?.chargeDate;
  const schedule = scheduleOf(context, subscription);
  if (!next || !schedule) return [];

  const since = firstExpectedDay(context, subscription, next);
  const start = since < next ? since : next;
  return dueDays(schedule, start > from ? start : from, to)
    .filter((day) => !subscription.markedPaid.has(day))
    .map((day) => itemOn(subscription, day, expectedAmount(context, subscription, day)));
}

/** Once the bank shows the payment, its transaction stands for it. */
function markedItems(subscription: SubscriptionRow, charged: TransactionRow[]): CalendarItem[] {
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
  return [...subscription.markedPaid]
    .filter(([day]) => !isCharged(day))
    .map(([day, chargeAmount]) =>
      itemOn(subscription, day, { chargeAmount, paymentStatus: 'paid' }),
    );
}

/** What was charged and what is expected, from `from` to `to`, both included, by date. */
export function calendarItems(context: ServiceContext, from: string, to: string): CalendarItem[] {
  const visible = [...subscriptions(context).values()].filter((row) => row.visible);
  const byNumber = new Map<unknown, SubscriptionRow>(visible.map((row) => [row._id, row]));

  const marked = visible.filter(({ markedPaid }) => markedPaid.size > 0);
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
  return items
    .filter(({ chargeDate }) => chargeDate >= from && chargeDate <= to)
    .sort((a, b) => (a.chargeDate < b.chargeDate ? -1 : Number(a.chargeDate > b.chargeDate)));
}
