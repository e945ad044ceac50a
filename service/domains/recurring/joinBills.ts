import type { DatabaseSync, SQLInputValue } from 'node:sqlite';
import { insertRow } from '../../support/insertRow.ts';
import { subscriptionId } from './subscriptionId.ts';

/** Copies a bill's row with these `changes`, and returns the id of the new row. */
export function copyBill(
  db: DatabaseSync,
  bill: number,
  changes: Record<string, SQLInputValue>,
): number {
  const { id: _, ...row } = db.prepare('SELECT * FROM subscriptions WHERE id = ?').get(bill)!;
  return insertRow(db, 'subscriptions', { ...row, ...changes });
}

/**
 * Merges two records of the same bill. Everything that refers to `bill` refers to `other`
 * afterwards, and `bill` is deleted.
 */
export function joinBills(db: DatabaseSync, bill: number, other: number): void {
  const tables = db
    .prepare(
      `SELECT tables.name FROM sqlite_schema AS tables, pragma_foreign_key_list(tables.name) AS key
       WHERE tables.type = 'table' AND key."table" = 'subscriptions'`,
    )
    .all();
  // In tables that allow only one row per bill, `OR IGNORE` keeps the row of `other`.
  for (const { name } of tables)
    db.prepare(
      `UPDATE OR IGNORE ${String(name)} SET subscription_id = ? WHERE subscription_id = ?`,
    ).run(other, bill);
  db.prepare(
    `UPDATE transaction_rules SET operation = json_set(operation, '$.subscriptionId', ?)
     WHERE operation ->> 'subscriptionId' = ?`,
  ).run(subscriptionId(other), subscriptionId(bill));
  db.prepare(
    `UPDATE subscriptions SET price_share = min(price_share,
       (SELECT price_share FROM subscriptions WHERE id = ?)) WHERE id = ?`,
  ).run(bill, other);
  // After the merge, the bill may have the same negotiation twice: the original, and a copy with a
  // saving of 0. Deletes the copy.
  db.prepare(
    `DELETE FROM negotiation_tickets AS record
     WHERE subscription_id = ? AND status = 'lowered' AND yearly_saving = 0 AND EXISTS (
       SELECT 1 FROM negotiation_tickets AS agreement
       WHERE agreement.subscription_id = record.subscription_id AND agreement.status = 'lowered'
         AND agreement.ended_on = record.ended_on AND agreement.rowid < record.rowid)`,
  ).run(other);
  db.prepare('DELETE FROM subscriptions WHERE id = ?').run(bill);
}
