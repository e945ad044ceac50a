import type { DatabaseSync } from 'node:sqlite';

/**
 * The bit of a transaction's `hidden` column that hides the transaction until its account is shown
 * again.
 */
export const HIDDEN_HISTORY = 2;

/** Shows an account again, and the transactions that were hidden with it. */
export function showAccount(db: DatabaseSync, id: string): void {
  db.prepare('UPDATE accounts SET enabled = 1, shown_to = NULL WHERE id = ?').run(id);
  db.prepare('UPDATE transactions SET hidden = hidden & ~? WHERE account_id = ?').run(
    HIDDEN_HISTORY,
    id,
  );
}

/** Hides an account. With `withHistory`, also hides its past transactions. */
export function hideAccount(db: DatabaseSync, id: string, withHistory: boolean): void {
  db.prepare(
    'UPDATE accounts SET enabled = 0, shown_to = iif(?, NULL, delivered_to) WHERE id = ?',
  ).run(Number(withHistory), id);
  if (!withHistory) return;
  db.prepare('UPDATE transactions SET hidden = hidden | ? WHERE account_id = ?').run(
    HIDDEN_HISTORY,
    id,
  );
}
