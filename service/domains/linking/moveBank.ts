import type { DatabaseSync } from 'node:sqlite';
import { householdKeys } from '../../household/householdKeys.ts';

/** What hangs on a bill and goes with it. */
const OF_BILLS = [
  'subscription_payments',
  'negotiation_tickets',
  'void_negotiations',
  'cancellation_tickets',
  'outage_refunds',
  'income_payers',
];

const columnsOf = (db: DatabaseSync, table: string): string[] =>
  db
    .prepare('SELECT name FROM pragma_table_info(?)')
    .all(table)
    .map(({ name }) => name as string);

/**
 * A bill gets another number there: whatever names the old one, such as a rule, finds it deleted. It
 * sleeps until its bank is linked, filed where the bank would file it if the category was somebody's own.
 */
function moveBill(db: DatabaseSync, bill: number, userId: string): void {
  const kept = columnsOf(db, 'subscriptions').filter(
    (name) => !['id', 'user_id', 'asleep', 'manual', 'category_id'].includes(name),
  );
  const { lastInsertRowid: moved } = db
    .prepare(
      `INSERT INTO subscriptions (user_id, asleep, manual, category_id, ${kept.join()})
       SELECT ?, 1, 0, (SELECT id FROM categories WHERE id = category_id AND user_id IS NULL),
         ${kept.join()}
       FROM subscriptions WHERE id = ?`,
    )
    .run(userId, bill);
  for (const table of OF_BILLS) {
    const isOwned = columnsOf(db, table).includes('user_id');
    db.prepare(
      `UPDATE OR REPLACE ${table} SET subscription_id = ? ${isOwned ? ', user_id = ?' : ''}
       WHERE subscription_id = ?`,
    ).run(moved, ...(isOwned ? [userId] : []), bill);
  }
  db.prepare(
    `UPDATE negotiation_fees SET user_id = ? WHERE paid_on IS NULL AND ticket_id IN
       (SELECT id FROM negotiation_tickets WHERE subscription_id = ?)`,
  ).run(userId, moved);
  db.prepare('DELETE FROM feed_events WHERE subscription_id = ?').run(bill);
  db.prepare('DELETE FROM subscriptions WHERE id = ?').run(bill);
}

/** A bank that isn't linked goes to another user, with all that waits for it. */
export function moveBank(db: DatabaseSync, bankId: string, userId: string): void {
  for (const { id } of db
    .prepare('SELECT id FROM subscriptions WHERE household_id = ?')
    .all(bankId))
    moveBill(db, id as number, userId);
  const accounts = householdKeys(bankId).account('*');
  db.prepare('UPDATE balance_alerts SET user_id = ? WHERE account_id GLOB ?').run(userId, accounts);
  db.prepare('UPDATE unlinked_accounts SET user_id = ? WHERE id GLOB ?').run(userId, accounts);
  db.prepare('UPDATE households SET user_id = ? WHERE id = ?').run(userId, bankId);
}

/** Of somebody who has no home any more. */
export function deleteBank(db: DatabaseSync, bankId: string): void {
  const accounts = householdKeys(bankId).account('*');
  db.prepare('DELETE FROM subscriptions WHERE household_id = ?').run(bankId);
  db.prepare('DELETE FROM balance_alerts WHERE account_id GLOB ?').run(accounts);
  db.prepare('DELETE FROM unlinked_accounts WHERE id GLOB ?').run(accounts);
  db.prepare('DELETE FROM households WHERE id = ?').run(bankId);
}
