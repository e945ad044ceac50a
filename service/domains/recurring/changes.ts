import type { SQLInputValue } from 'node:sqlite';
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { voidNegotiation } from '../billNegotiation/tickets.ts';
import { applyRulesOf } from '../transactionRules/applyRules.ts';
import { fileAlong } from '../transactions/fileAlong.ts';
import { calendarItems } from './calendarItems.ts';
import { attachPayments, detachPayments } from './detachedPayments.ts';
import { isMarkedPaid } from './nextCharge.ts';
import { findSubscription, isAtBank, type SubscriptionRow } from './subscriptions.ts';

/** The names come from this code, never from a request. */
export function write(
  { db }: ServiceContext,
  row: SubscriptionRow,
  columns: Record<string, SQLInputValue>,
): void {
  const assignments = Object.keys(columns).map((name) => `${name} = ?`);
  if (assignments.length === 0) return;
  db.prepare(`UPDATE subscriptions SET ${assignments.join(', ')} WHERE id = ?`).run(
    ...Object.values(columns),
    row._id,
  );
}

/** Changes one of the user's subscriptions and answers it as it then is. */
export function changeSubscription(
  context: ServiceContext,
  id: string,
  work: (row: SubscriptionRow) => void,
  field = 'subscriptionId',
) {
  change(context, () => work(requireFound(findSubscription(context, id), field)));
  return { subscription: findSubscription(context, id) };
}

/** Nothing can be saved any more on a bill that has ended, so nobody negotiates on, for a fee. */
export function deactivate(
  context: ServiceContext,
  row: SubscriptionRow,
  endDate = todayOf(context),
): void {
  // What is off the list has no end while it goes on.
  if (!row.active && (row.visible || row.end_date)) return;
  write(context, row, { active: 0, end_date: endDate });
  voidNegotiation(context, row._id);
}

export function activate(context: ServiceContext, row: SubscriptionRow): void {
  if (row.active) return;
  // What was cancelled goes on, so nothing was saved.
  context.db
    .prepare(
      `DELETE FROM cancellation_tickets
       WHERE subscription_id = ? AND status IN ('cancelled', 'billed_after_confirmed')`,
    )
    .run(row._id);
  const today = todayOf(context);
  // Nothing was due while it was inactive. A card's days are its bank's.
  const isAhead = (row.first_due_date ?? row.trial_end_date ?? '') > today;
  const since = !isAhead && !row.liability_account_id && { first_due_date: today };
  write(context, row, { active: 1, end_date: null, ...since });
}

/**
 * Without an end date the money goes on moving: who deletes a paycheck from the list still earns it,
 * and what is being lowered or cancelled goes on being so.
 */
export function hide(context: ServiceContext, row: SubscriptionRow): void {
  write(context, row, {
    visible: 0,
    ...(row.active && { active: 0, end_date: null }),
    // Its bank wasn't there to be taken off: what that charges is listed once it is.
    ...(!isAtBank(row) && { typed: null }),
  });
  detachPayments(context.db, row._id);
}

/** Back to the list. Without its bank it goes on as one by hand. */
export function restore(context: ServiceContext, row: SubscriptionRow): void {
  activate(context, row);
  write(context, row, { visible: 1, is_draft: 0, ...(row.asleep && { asleep: 0, manual: 1 }) });
  attachPayments(context.db, row._id);
  applyRulesOf(context.db, requireHousehold(context), [row._id]);
}

export function markPaid(context: ServiceContext, row: SubscriptionRow, day: string): void {
  if (isMarkedPaid(context, row, day)) return;
  const item = calendarItems(context, day, day).find(
    ({ subscription, transaction }) => subscription.id === row.id && !transaction,
  );
  if (!item || row.is_income) refuse('chargeDate', 'Nothing is due on this day');
  context.db
    .prepare(
      'INSERT INTO subscription_payments (subscription_id, charge_date, amount) VALUES (?, ?, ?)',
    )
    .run(row._id, day, item.chargeAmount);
}

/** Who gives a day that was marked as paid expects it after all. */
export function takeBackMark({ db }: ServiceContext, row: SubscriptionRow, day: string): void {
  if (!row.markedPaid.delete(day)) return;
  db.prepare('DELETE FROM subscription_payments WHERE subscription_id = ? AND charge_date = ?').run(
    row._id,
    day,
  );
}

/**
 * Its transactions follow, but in the `closedMonths`; with `from`, only those that are filed there.
 * Answers the ids of those that moved.
 */
export function setCategory(
  context: ServiceContext,
  row: SubscriptionRow,
  category: string,
  { closedMonths = [], from }: { closedMonths?: string[]; from?: string } = {},
): string[] {
  const ids = context.db
    .prepare(
      `SELECT id FROM transactions WHERE subscription_id = ?1 AND category_id = coalesce(?2, category_id)
         AND date(date, 'start of month') NOT IN (SELECT value FROM json_each(?3))`,
    )
    .all(row._id, from ?? null, JSON.stringify(closedMonths))
    .map(({ id }) => id as string);
  write(context, row, { category_id: category });
  return fileAlong(context.db, ids, category);
}
