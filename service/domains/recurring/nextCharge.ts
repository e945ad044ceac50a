import { todayOf, type ServiceContext } from '../../context.ts';
import { addDays, toNumber } from '../../support/days.ts';
import { accounts } from '../accounts/rows.ts';
import { cardOf, isLiabilityBacked, leftOnStatement, minimumDue, paymentTypeOf } from './cards.ts';
import { dueDays, nextDueDay, periodInDays, type Schedule } from './schedule.ts';
import type { SubscriptionRow } from './subscriptions.ts';

export interface NextCharge {
  chargeDate: string | null;
  chargeAmount: number | null;
  chargeAmountIsEstimate: boolean;
  chargeAmountFluctuates: boolean;
  minAmount: number | null;
  maxAmount: number | null;
}

/** A payment may come this many days before its due day. */
export const EARLY_DAYS = 3;

/**
 * A payment may come this many days after its due day, because of weekends, holidays and slow
 * banks.
 */
export const LATE_DAYS = 7;

const EXACT = {
  chargeAmountIsEstimate: false,
  chargeAmountFluctuates: false,
  minAmount: null,
  maxAmount: null,
};

export const isRefund = (row: SubscriptionRow, amount: number): boolean =>
  amount < 0 !== Boolean(row.is_income);

/** A difference of one cent is no rise, because banks round amounts differently. */
export const isRise = (price: number, amount: number): boolean => amount > price + 1;

export const lastPayment = (row: SubscriptionRow) =>
  row.latest.find(({ amount }) => !isRefund(row, amount));

/**
 * Returns half the number of days between two due days. A payment belongs to the nearest due day,
 * so it cannot be further away.
 */
export const halfPeriod = ({ frequency }: SubscriptionRow): number =>
  Math.floor(periodInDays(frequency ?? 0) / 2);

/**
 * Returns how many days a payment may be away from the due day that it pays. Payments from before
 * the user entered the due day must be closer, because they probably paid the previous charge.
 */
const reachOf = (row: SubscriptionRow, paidOn: string): number =>
  row.due_date_given_on !== null && paidOn <= row.due_date_given_on ? EARLY_DAYS : halfPeriod(row);

const daysBetween = (one: string, other: string): number =>
  Math.abs(toNumber(one) - toNumber(other));

/**
 * Whether the due day that the user entered applies. If a card's bank provides the amount due, the
 * bank's due day applies instead.
 */
const isDayGiven = (context: ServiceContext, row: SubscriptionRow): boolean =>
  Boolean(row.first_due_date) && !isLiabilityBacked(context, row);

const cardDueDay = (context: ServiceContext, row: SubscriptionRow): string | null =>
  isDayGiven(context, row) ? null : (cardOf(context, row)?.payment_due_date ?? null);

/**
 * Whether the user marked the charge of this day as paid. For a card payment, a mark on a nearby
 * day counts, too, because the card's due day may have moved since.
 */
export const isMarkedPaid = (context: ServiceContext, row: SubscriptionRow, day: string): boolean =>
  row.markedPaid.has(day) ||
  (row.markedPaid.size > 0 &&
    row.service_type === 'credit_card_payment' &&
    !isDayGiven(context, row) &&
    [...row.markedPaid.keys()].some((marked) => daysBetween(marked, day) <= reachOf(row, marked)));

/**
 * Returns the due day nearest to this payment if the user marked that day as paid. The payment
 * belongs to that day's charge, even if the bank shows it some days late.
 */
function markedDayOf(
  context: ServiceContext,
  row: SubscriptionRow,
  paidOn: string,
): string | undefined {
  const schedule = row.markedPaid.size > 0 && scheduleOf(context, row);
  if (!schedule) return undefined;
  const [from, to] = [addDays(paidOn, -halfPeriod(row)), addDays(paidOn, halfPeriod(row))];
  const marked = [...row.markedPaid.keys()].filter((day) => day >= from && day <= to);
  const [nearest = ''] = [...marked, ...dueDays(schedule, from, to)].sort(
    (one, other) => daysBetween(one, paidOn) - daysBetween(other, paidOn),
  );
  return row.markedPaid.has(nearest) ? nearest : undefined;
}

/** Returns the day from which charges are still unpaid, or null if the bill has no payment. */
export function firstUnsettledDay(context: ServiceContext, row: SubscriptionRow): string | null {
  const last = lastPayment(row);
  if (!last) return null;
  const due = cardDueDay(context, row);
  const left = due && leftOnStatement(context, row);
  // A payment long after the due day means that the statement is out of date, because the card is
  // disconnected.
  const isKnown = due && last.date <= addDays(due, halfPeriod(row));
  if (isKnown && typeof left === 'number') {
    return addDays(left === 0 || last.date > due ? due : last.date, 1);
  }
  const marked = markedDayOf(context, row, last.date);
  if (marked) return addDays(marked, 1);
  return addDays(last.date, reachOf(row, last.date) + 1);
}

/**
 * Returns the first day on which a charge may still be unpaid. An overdue bill is expected for
 * `LATE_DAYS`, then it counts as skipped.
 */
export function firstOpenDay(context: ServiceContext, row: SubscriptionRow): string {
  const today = todayOf(context);
  // A card payment is never overdue, because the next statement includes what is unpaid. Nor is a
  // bill paid from a hidden account, because its payments are unknown.
  const isHidden = accounts(context).get(row.account_id ?? '')?.enabled === 0;
  const mayBeLate = !row.is_income && !row.liability_account_id && !isHidden;
  const earliest = mayBeLate ? addDays(today, -LATE_DAYS) : today;
  const sinceAdded = row.manual ? row.start_date : null;
  const unsettled = firstUnsettledDay(context, row) ?? sinceAdded ?? today;
  return unsettled > earliest ? unsettled : earliest;
}

export function scheduleOf(context: ServiceContext, row: SubscriptionRow): Schedule | null {
  const due = cardDueDay(context, row);
  if (due) return { frequency: 12, anchor: due, first: due };
  const { frequency, anchor_date: anchor } = row;
  if (!frequency || !anchor) return null;
  const first = row.first_due_date ?? row.trial_end_date;
  return { frequency, anchor, first, isIncome: Boolean(row.is_income) };
}

/**
 * Returns the amount that the user entered for the next payment. Null once that payment has
 * arrived, because the paid amounts apply from then on.
 */
function givenAmount(row: SubscriptionRow): number | null {
  const { given_amount: amount, amount_given_on: since } = row;
  if (amount === null || since === null) return null;
  const last = lastPayment(row);
  return last && last.date > since ? null : amount;
}

/**
 * Returns the amount due for a credit card payment, and null for other bills. Also returns null if
 * the amount that the user entered applies instead.
 */
function cardAmountDue(context: ServiceContext, row: SubscriptionRow): number | null {
  const card = cardOf(context, row);
  if (!card?.payment_due_date || card.statement_balance === null) return null;
  if (givenAmount(row) !== null && !isLiabilityBacked(context, row)) return null;
  const owed = Math.max(0, card.balance);
  const type = paymentTypeOf(context, row);
  if (type === 'FULL_BALANCE') return owed;
  // The last statement applies until it is paid or its due day has passed. After that, the amount
  // of the next statement can only be estimated.
  const isOpen = card.payment_due_date >= firstOpenDay(context, row);
  if (isOpen) return leftOnStatement(context, row);
  return type === 'MINIMUM_DUE' ? minimumDue(context, card).amount : owed;
}

/**
 * Returns the amount that is expected on a due day. The amount of a card payment is an estimate,
 * except on the due day that the card's bank reports.
 */
export function expectedAmount(
  context: ServiceContext,
  row: SubscriptionRow,
  day: string | null,
): Omit<NextCharge, 'chargeDate'> {
  const due = cardAmountDue(context, row);
  if (due !== null) {
    const isStated = day === cardOf(context, row)?.payment_due_date;
    return { ...EXACT, chargeAmount: due, chargeAmountIsEstimate: !isStated };
  }
  const given = givenAmount(row);
  return given === null ? priceOf(row) : { ...EXACT, chargeAmount: given };
}

/**
 * Returns the price that the bank or past payments show. The amount that the user entered counts
 * only if there is no other.
 */
export function priceOf(row: SubscriptionRow): Omit<NextCharge, 'chargeDate'> {
  const amounts = row.latest.map(({ amount }) => amount).filter((amount) => !isRefund(row, amount));
  if (!row.fluctuates || amounts.length === 0) {
    return { ...EXACT, chargeAmount: row.amount ?? amounts[0] ?? row.given_amount };
  }
  const recent = amounts.slice(0, 3);
  return {
    chargeAmount: Math.round(recent.reduce((sum, amount) => sum + amount, 0) / recent.length),
    chargeAmountIsEstimate: true,
    chargeAmountFluctuates: true,
    minAmount: Math.min(...amounts),
    maxAmount: Math.max(...amounts),
  };
}

/** Returns the next charge that is neither paid nor marked as paid. Null if the bill has ended. */
export function nextCharge(context: ServiceContext, row: SubscriptionRow): NextCharge | null {
  if (!row.active) return null;
  const schedule = scheduleOf(context, row);
  let day = schedule && nextDueDay(schedule, firstOpenDay(context, row));
  while (schedule && day && isMarkedPaid(context, row, day))
    day = nextDueDay(schedule, addDays(day, 1));
  return { chargeDate: day, ...expectedAmount(context, row, day) };
}

/** Returns the expected amount of a charge. Unlike `nextCharge`, also works for an ended bill. */
export const ownAmount = (context: ServiceContext, row: SubscriptionRow): number | null =>
  expectedAmount(context, row, null).chargeAmount;

/**
 * Returns the amount that the app shows for a charge. `getAmountForSubscriptionType` in the app
 * must choose the same amount.
 */
export function shownAmount(context: ServiceContext, row: SubscriptionRow): number {
  const last = lastPayment(row)?.amount;
  const own = ownAmount(context, row);
  if (!row.active && last !== undefined) return last;
  if (row.manual && own !== null) return own;
  // An ended bill whose bank is unlinked has no next charge and no payments, only its own price.
  return nextCharge(context, row)?.chargeAmount ?? last ?? own ?? 0;
}
