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

/** So many days before a due day that the user gave, a payment that was known then is its own. */
export const EARLY_DAYS = 3;

/** Weekends, holidays and slow banks: a charge may still come this many days after its due day. */
export const LATE_DAYS = 7;

const EXACT = {
  chargeAmountIsEstimate: false,
  chargeAmountFluctuates: false,
  minAmount: null,
  maxAmount: null,
};

export const isRefund = (row: SubscriptionRow, amount: number): boolean =>
  amount < 0 !== Boolean(row.is_income);

/** Banks round by themselves: a cent more is the same price. */
export const isRise = (price: number, amount: number): boolean => amount > price + 1;

/** A refund pays nothing. */
export const lastPayment = (row: SubscriptionRow) =>
  row.latest.find(({ amount }) => !isRefund(row, amount));

/** A payment belongs to the due day that is nearest. */
export const halfPeriod = ({ frequency }: SubscriptionRow): number =>
  Math.floor(periodInDays(frequency ?? 0) / 2);

/** So many days from a payment, a due day is the one that it was for. */
const reachOf = (row: SubscriptionRow, paidOn: string): number =>
  row.due_date_given_on !== null && paidOn <= row.due_date_given_on ? EARLY_DAYS : halfPeriod(row);

const daysBetween = (one: string, other: string): number =>
  Math.abs(toNumber(one) - toNumber(other));

/** Without the bank's own word, the day that the user gave holds. */
const isDayGiven = (context: ServiceContext, row: SubscriptionRow): boolean =>
  Boolean(row.first_due_date) && !isLiabilityBacked(context, row);

const cardDueDay = (context: ServiceContext, row: SubscriptionRow): string | null =>
  isDayGiven(context, row) ? null : (cardOf(context, row)?.payment_due_date ?? null);

/** A card's due day moves with each statement, and once its bank is unlinked: what was paid stays paid. */
export const isMarkedPaid = (context: ServiceContext, row: SubscriptionRow, day: string): boolean =>
  row.markedPaid.has(day) ||
  (row.markedPaid.size > 0 &&
    row.service_type === 'credit_card_payment' &&
    !isDayGiven(context, row) &&
    [...row.markedPaid.keys()].some((marked) => daysBetween(marked, day) <= reachOf(row, marked)));

/** The day that is marked as paid and that this payment was for, however late the bank shows it. */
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

/** The first day that no payment so far was for; none without a payment. */
export function firstUnsettledDay(context: ServiceContext, row: SubscriptionRow): string | null {
  const last = lastPayment(row);
  if (!last) return null;
  const due = cardDueDay(context, row);
  const left = due && leftOnStatement(context, row);
  // A card that is disconnected tells of an old statement, and nothing of what was paid since.
  const isKnown = due && last.date <= addDays(due, halfPeriod(row));
  if (isKnown && typeof left === 'number') {
    return addDays(left === 0 || last.date > due ? due : last.date, 1);
  }
  const marked = markedDayOf(context, row, last.date);
  if (marked) return addDays(marked, 1);
  return addDays(last.date, reachOf(row, last.date) + 1);
}

/** A bill that its bank has yet to show is still owed, until it seems to have been skipped. */
export function firstOpenDay(context: ServiceContext, row: SubscriptionRow): string {
  const today = todayOf(context);
  // A card's own bank says what is due on it. A hidden account doesn't show which bills it has paid.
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

/** What the user said of the next payment. From that one on, the payments tell. */
function givenAmount(row: SubscriptionRow): number | null {
  const { given_amount: amount, amount_given_on: since } = row;
  if (amount === null || since === null) return null;
  const last = lastPayment(row);
  return last && last.date > since ? null : amount;
}

/** What is to be paid on a card by its payment type; none where the user gave an amount instead. */
function cardAmountDue(context: ServiceContext, row: SubscriptionRow): number | null {
  const card = cardOf(context, row);
  if (!card?.payment_due_date || card.statement_balance === null) return null;
  if (givenAmount(row) !== null && !isLiabilityBacked(context, row)) return null;
  const owed = Math.max(0, card.balance);
  const type = paymentTypeOf(context, row);
  if (type === 'FULL_BALANCE') return owed;
  // Until the next statement closes, what is owed now is the best guess.
  const isOpen = card.payment_due_date >= firstOpenDay(context, row);
  if (isOpen) return leftOnStatement(context, row);
  return type === 'MINIMUM_DUE' ? minimumDue(context, card).amount : owed;
}

/** What the charge of one day is expected to be. */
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

/** What it costs by its payments and its bank, whatever the user expects. */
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

/** The next one that is neither charged nor marked as paid. None for what has ended. */
export function nextCharge(context: ServiceContext, row: SubscriptionRow): NextCharge | null {
  if (!row.active) return null;
  const schedule = scheduleOf(context, row);
  let day = schedule && nextDueDay(schedule, firstOpenDay(context, row));
  while (schedule && day && isMarkedPaid(context, row, day))
    day = nextDueDay(schedule, addDays(day, 1));
  return { chargeDate: day, ...expectedAmount(context, row, day) };
}

/** A charge that varies has its usual size as its amount, so that marking it paid moves no sum. */
export const ownAmount = (context: ServiceContext, row: SubscriptionRow): number | null =>
  expectedAmount(context, row, null).chargeAmount;

/** The one amount that the app shows for a charge, by the same order of precedence. */
export function shownAmount(context: ServiceContext, row: SubscriptionRow): number {
  const last = lastPayment(row)?.amount;
  const own = ownAmount(context, row);
  if (!row.active && last !== undefined) return last;
  if (row.manual && own !== null) return own;
  // What has ended is known by its price once its bank is unlinked, with all payments.
  return nextCharge(context, row)?.chargeAmount ?? last ?? own ?? 0;
}
