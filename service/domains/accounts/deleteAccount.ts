import type { DatabaseSync } from 'node:sqlite';

/**
 * One that is kept by hand goes for good, with what names it. A pay-down plan keeps its list of that
 * month: an older one would hold in its place.
 */
export function deleteAccount(db: DatabaseSync, id: string): void {
  for (const name of ['asset_loans', 'balance_alerts', 'credit_associations'])
    db.prepare(`DELETE FROM ${name} WHERE account_id = ?`).run(id);
  db.prepare('DELETE FROM accounts WHERE id = ?').run(id);
}
