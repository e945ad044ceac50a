import type { DatabaseSync } from 'node:sqlite';

/**
 * Deletes a manual account for good, with everything that refers to it. Only its entries in a debt
 * paydown plan stay. Otherwise the plan of an earlier month could apply again.
 */
export function deleteAccount(db: DatabaseSync, id: string): void {
  for (const name of ['asset_loans', 'balance_alerts', 'credit_associations'])
    db.prepare(`DELETE FROM ${name} WHERE account_id = ?`).run(id);
  db.prepare('DELETE FROM accounts WHERE id = ?').run(id);
}
