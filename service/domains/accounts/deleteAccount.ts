import type { DatabaseSync } from 'node:sqlite';

/**
 * Deletes a manual account and everything that refers to it, except its goals in the debt paydown
 * plan. If a month lost all its goals, those of an earlier month would apply again.
 */
export function deleteAccount(db: DatabaseSync, id: string): void {
  for (const name of ['asset_loans', 'balance_alerts', 'credit_associations'])
    db.prepare(`DELETE FROM ${name} WHERE account_id = ?`).run(id);
  db.prepare('DELETE FROM accounts WHERE id = ?').run(id);
}
