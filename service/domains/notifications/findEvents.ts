/*
 * Searches the household's data for things worth a notification between two days and describes
 * each as an event. `findEvents` runs every finder over the same range, joins the results and
 * sorts them by day. The finders only read. Because the same occurrence gets the same key in each
 * search, ranges may overlap: `storeEvent` in feed.ts inserts events with OR IGNORE and reports
 * whether one was new.
 */
import { dayOf, requireHousehold, type ServiceContext } from '../../context.ts';
import { addDays, toNumber } from '../../support/days.ts';
import { addDigits } from '../accounts/addDigits.ts';
import { accounts, connections, institutions } from '../accounts/rows.ts';
import { balanceAlerts } from '../balanceAlerts/rows.ts';
import { isCopyOfAgreement, negotiations } from '../billNegotiation/tickets.ts';
import { cardOf, mayBeUnpaid } from '../recurring/cards.ts';
import { calendarItems } from '../recurring/calendarItems.ts';
import { plans, transfersOf } from '../savingsAccount/rows.ts';
import { incomingCents } from '../savingsAccount/settledFigures.ts';
import { isRise } from '../recurring/nextCharge.ts';
import { findSubscription, IS_PAYMENT, nameOf } from '../recurring/subscriptions.ts';
import { listTransactions } from '../transactions/listTransactions.ts';
import type { TransactionRow } from '../transactions/rows.ts';

export interface FoundEvent {
  /**
   * Identifies the occurrence, not the search that found it. Changing the format of a key would
   * make events that are already stored look new.
   */
  key: string;
  day: string;
  /**
   * Stored as JSON, so the figures must survive `JSON.stringify`.
   */
  data: { kind: string; name: string; [figure: string]: unknown };
  accountId?: string | null;
  masterAccountId?: string;
  subscriptionId?: number;
  transactionId?: string;
}

/**
 * `from` and `to` are days, and both are part of the range.
 */
type Finder = (context: ServiceContext, from: string, to: string) => FoundEvent[];

const LARGE_CENTS = 30_000;
const SMALLEST_BILL_CENTS = 5000;
const NOTICE_DAYS = 3;

/**
 * Returns the price before an increase. Returns null if the price has not risen, or if the two
 * previous charges had different prices.
 */
function formerPrice({ db }: ServiceContext, { subscription_id, date, amount }: TransactionRow) {
  // `last` is the newest payment before this one and `before` is the one preceding it. Payments on
  // the same day are left out by the strict comparison.
  const [last, before] = db
    .prepare(
      `SELECT amount FROM transactions WHERE subscription_id = ? AND date < ? AND ${IS_PAYMENT}
       AND amount > 0 ORDER BY date DESC LIMIT 2`,
    )
    .all(subscription_id, date)
    .map((row) => row['amount'] as number);
  // Two equal charges are needed to establish a price. After 999 and 999, a charge of 1199 returns
  // 999 if `isRise` accepts it. After 999 and 1099 it returns null, as it does with a single
  // earlier charge, because `before` is then undefined.
  return last !== undefined && last === before && isRise(last, amount) ? last : null;
}

/**
 * Reports at most one event per transaction. A fee takes precedence, then the size of a charge
 * without a subscription, then a price increase of a subscription.
 */
const inTransactions: Finder = (context, gteDate, lteDate) =>
  listTransactions(context, { gteDate, lteDate, metaCategory: 'spent' }).flatMap((row) => {
    if (row.manual || row.split_parent_id || row.amount <= 0) return [];
    // `figures` comes last so that it can replace the name, as the price increase below does with
    // the subscription's name.
    const event = (kind: string, figures = {}): FoundEvent => ({
      key: `${kind}:${row.id}`,
      day: row.date,
      data: { kind, name: row.custom_name ?? row.clean_name, amount: row.amount, ...figures },
      accountId: row.account_id,
      transactionId: row.id,
    });
    if (row.type === 'fee') return event('bank_fee');
    const charge = findSubscription(context, row.subscription_id);
    // A large charge is reported only if it belongs to no subscription, so a regular rent payment
    // does not cause an event every month. The limit itself counts: 30,000 is reported, 29,999 is
    // not.
    if (!charge) return row.amount >= LARGE_CENTS ? event('large_transaction') : [];
    // A price that fluctuates anyway has no former price to compare with.
    const previousAmount = charge.fluctuates ? null : formerPrice(context, row);
    if (previousAmount === null) return [];
    const figures = { name: nameOf(context, charge), previousAmount };
    return { ...event('price_increase', figures), subscriptionId: charge._id };
  });

/**
 * Searches the calendar three days ahead and dates each event three days back. A search for the
 * 10th finds bills due on the 13th, and their `day` is the 10th again.
 */
const billsDue: Finder = (context, from, to) =>
  calendarItems(context, addDays(from, NOTICE_DAYS), addDays(to, NOTICE_DAYS)).flatMap((item) => {
    const { subscription, chargeDate: dueDate, chargeAmount: amount } = item;
    const day = addDays(dueDate, -NOTICE_DAYS);
    // The daily job, which searches only a few days, skips bills that are already paid. Sample data
    // covers past months, so it includes notifications from before these bills were paid.
    const isPaid =
      item.paymentStatus !== null && (item.transaction || !mayBeUnpaid(context, subscription));
    // The length of the range tells the two cases apart. From the 1st to the 4th, paid bills are
    // skipped; from the 1st to the 5th, they are included.
    const isSettled = isPaid && to <= addDays(from, NOTICE_DAYS);
    const isBill = !subscription.is_income && !subscription.service_type?.includes('transfer');
    // Reports the end of a trial even if the price is small, because the user tracks the trial to
    // be notified. Also reports small card payments, because missing one costs a fee.
    const smallest = subscription.service_type === 'credit_card_payment' ? 1 : SMALLEST_BILL_CENTS;
    // An unknown amount counts as 0 and is therefore small, unless a trial ends on the due date.
    const isSmall = (amount ?? 0) < smallest && subscription.trial_end_date !== dueDate;
    if (!isBill || isSettled || isSmall) return [];
    const isEstimate = item.chargeAmountIsEstimate;
    const name = nameOf(context, subscription);
    const card = cardOf(context, subscription);
    return {
      key: `bill_due:${subscription._id}:${dueDate}`,
      day,
      data: {
        kind: 'bill_due',
        name: card ? addDigits(context, card, name) : name,
        amount,
        dueDate,
        isEstimate,
      },
      subscriptionId: subscription._id,
    };
  });

/**
 * Reports the days on which a balance crosses the alert's threshold, not every day that it spends
 * beyond it.
 */
const crossedAlerts: Finder = (context, from, to) =>
  [...balanceAlerts(context).values()].flatMap((alert) => {
    const { id, account_id, direction, amount, active, since } = alert;
    const account = accounts(context).get(account_id);
    if (!active || !account?.enabled) return [];
    // A balance exactly at the threshold is not beyond it, in either direction.
    const isBeyond = (cents: number) => (direction === 'below' ? cents < amount : cents > amount);
    // Reads one more balance than the range has days, so that its first day can be compared with
    // an earlier one. From the 1st to the 7th, the limit is 6 + 2 = 8. The newest rows come first
    // because of the limit, and are reversed below.
    const days = context.db
      .prepare(
        `SELECT date, balance FROM account_balances WHERE account_id = ? AND date <= ?
         ORDER BY date DESC LIMIT ?`,
      )
      .all(account_id, to, toNumber(to) - toNumber(from) + 2) as {
      date: string;
      balance: number;
    }[];
    // Leaves out money that is still on its way, because it cannot keep the account from being
    // overdrawn.
    const there = days.reverse().map(({ date, balance }) => ({
      date,
      balance: balance - incomingCents(context, account, date),
    }));
    const name = addDigits(context, account);
    // With a threshold of 10,000 and direction `below`, balances of 12,000, 9,000 and 8,000 give
    // one event, for 9,000. A new one needs a return to 10,000 or more first. On the day `since`,
    // the comparison uses the balance saved with the alert instead of the previous day's.
    return there
      .filter(
        ({ date, balance }, index) =>
          date >= from &&
          date >= since &&
          index > 0 &&
          isBeyond(balance) &&
          !isBeyond(date === since ? alert.balance_then : there[index - 1]!.balance),
      )
      .map(({ date, balance }) => ({
        key: `balance_alert:${id}:${date}`,
        day: date,
        data: { kind: 'balance_alert', name, direction, threshold: amount, amount: balance },
        accountId: account_id,
      }));
  });

const brokenConnections: Finder = (context, from, to) =>
  [...connections(context).values()]
    .filter(({ meta_status }) => meta_status === 'requires_attention')
    .map(({ id, last_fetch, institution_id }) => {
      // Counts the connection as broken from the day after its last fetch. Without any fetch, `to`
      // is used.
      const since = last_fetch ? addDays(dayOf(context, last_fetch), 1) : to;
      // The key contains the last fetch, so one outage keeps its key from day to day, while a
      // later outage after a successful fetch gets a new one. If `since` is not strictly inside
      // the range, the event is dated `to`, so an old outage found today appears as today's news.
      return {
        key: `connection_broken:${id}:${last_fetch}`,
        day: since > from && since < to ? since : to,
        data: { kind: 'connection_broken', name: institutions(context).get(institution_id)!.name },
        masterAccountId: id,
      };
    });

const finishedTickets: Finder = (context, from) => {
  // Compares text: a timestamp that begins with the day `from` is longer and sorts after it, so
  // tickets completed on that day are included.
  const tickets = context.db
    .prepare(
      `SELECT id, subscription_id, completed_at, refund_amount FROM cancellation_tickets
       WHERE user_id = ? AND status = 'cancelled' AND completed_at >= ?`,
    )
    .all(requireHousehold(context), from) as {
    id: string;
    subscription_id: number;
    completed_at: string;
    refund_amount: number | null;
  }[];
  // Drops tickets whose subscription can no longer be found, because the event needs its name. The
  // completion time in the key gives a ticket that is completed again a new event.
  return tickets.flatMap(({ id, subscription_id, completed_at, refund_amount: amount }) => {
    const charge = findSubscription(context, subscription_id);
    if (!charge) return [];
    return {
      key: `ticket_finished:${id}:${completed_at}`,
      day: dayOf(context, completed_at),
      data: { kind: 'ticket_finished', name: nameOf(context, charge), amount },
      subscriptionId: subscription_id,
    };
  });
};

const finishedNegotiations: Finder = (context, from) =>
  negotiations(context).flatMap((ticket) => {
    const { id, subscription_id, ended_on: day, yearly_saving: amount } = ticket;
    const bill = findSubscription(context, subscription_id);
    // `ended_on` is empty while a negotiation is still running, so such tickets are left out.
    if (!bill || !day || day < from || isCopyOfAgreement(ticket)) return [];
    return {
      key: `negotiation_finished:${id}`,
      day,
      data: { kind: 'negotiation_finished', name: nameOf(context, bill), amount },
      subscriptionId: subscription_id,
    };
  });

/**
 * Uses the day on which the transfer was due, both to select it and to date the event.
 */
const returnedDeposits: Finder = (context, from, to) =>
  [...plans(context).values()].flatMap((plan) =>
    transfersOf(context, plan).flatMap(({ id, state, cents: amount, due_on: day }) =>
      state === 'returned' && day >= from && day <= to
        ? {
            key: `deposit_returned:${id}`,
            day,
            data: {
              kind: 'deposit_returned',
              name: addDigits(context, accounts(context).get(plan.account_id)!),
              amount,
            },
            accountId: plan.account_id,
          }
        : [],
    ),
  );

/** Finds the events from `from` to `to` that the user is notified about, oldest first. */
export const findEvents: Finder = (context, from, to) =>
  [
    inTransactions,
    billsDue,
    crossedAlerts,
    brokenConnections,
    finishedTickets,
    finishedNegotiations,
    returnedDeposits,
  ]
    .flatMap((find) => find(context, from, to))
    .sort((a, b) => a.day.localeCompare(b.day));
