import type { SQLInputValue } from 'node:sqlite';
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { voidNegotiation } from '../billNegotiation/tickets.ts';
import { applyRulesOf } from '../transactionRules/applyRules.ts';
import { applyCategory } from '../transactions/billCategories.ts';
import { calendarItems } from './calendarItems.ts';
import { attachPayments, detachPayments } from './detachedPayments.ts';
import { isMarkedPaid } from './nextCharge.ts';
import { findSubscription, isAtBank, type SubscriptionRow } from './subscriptions.ts';

/**
 * Updates columns of a bill. Their names become part of the SQL, so they must never come from a
 * request.
 */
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

/**
 * Runs `work` on one of the household's subscriptions, and returns that subscription with its new
 * values.
 */
export function changeSubscription(
  context: ServiceContext,
  id: string,
  work: (row: SubscriptionRow) => void,
  field = 'subscriptionId',
) {
  change(context, () => work(requireFound(findSubscription(context, id), field)));
  return { subscription: findSubscription(context, id) };
}

/**
 * Ends a bill. Also stops its negotiation, so that the user pays no fee for lowering a bill that
 * has ended.
 */
export function deactivate(
  context: ServiceContext,
  row: SubscriptionRow,
  endDate = todayOf(context),
): void {
  // Ends removed bills, too. They are already inactive, but the user still pays them until they
  // have an end date.
  if (!row.active && (row.visible || row.end_date)) return;
  write(context, row, { active: 0, end_date: endDate });
  voidNegotiation(context, row._id);
}

export function activate(context: ServiceContext, row: SubscriptionRow): void {
  if (row.active) return;
  // Deletes finished cancellations of this bill. Otherwise, they would count as savings although
  // the bill continues.
  context.db
    .prepare(
      `DELETE FROM cancellation_tickets
       WHERE subscription_id = ? AND status IN ('cancelled', 'billed_after_confirmed')`,
    )
    .run(row._id);
  const today = todayOf(context);
  // Expects payments only from today, because none was due while the bill was inactive. For a card
  // payment, the card's bank sets the due days.
  const isAhead = (row.first_due_date ?? row.trial_end_date ?? '') > today;
  const since = !isAhead && !row.liability_account_id && { first_due_date: today };
  write(context, row, { active: 1, end_date: null, ...since });
}

/**
 * Removes a bill from the list without ending it. The user still pays the bill, so an open
 * negotiation or cancellation continues.
 */
export function hide(context: ServiceContext, row: SubscriptionRow): void {
  write(context, row, {
    visible: 0,
    ...(row.active && { active: 0, end_date: null }),
    // Clears `typed`. Otherwise, a manual bill would not return to the list when its bank is linked
    // again.
    ...(!isAtBank(row) && { typed: null }),
  });
  detachPayments(context.db, row._id);
}

/** Puts a removed bill back on the list. If its bank is unlinked, it continues as a manual bill. */
export function restore(context: ServiceContext, row: SubscriptionRow): void {
  activate(context, row);
  write(context, row, {
    visible: 1,
    is_draft: 0,
    ...(row.suspended && { suspended: 0, manual: 1 }),
  });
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

/** Treats this day as unpaid again, because the user has entered it as the bill's next due day. */
export function unmarkPaid({ db }: ServiceContext, row: SubscriptionRow, day: string): void {
  if (!row.markedPaid.delete(day)) return;
  db.prepare('DELETE FROM subscription_payments WHERE subscription_id = ? AND charge_date = ?').run(
    row._id,
    day,
  );
}

/**
 * Categorizes a bill and its transactions, and returns the ids of the changed transactions. Skips
 * `closedMonths`, because their budgets must not change. If `from` is set, changes only
 * transactions of that category.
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
  return applyCategory(context.db, ids, category);
}
