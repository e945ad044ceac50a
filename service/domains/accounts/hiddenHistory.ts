import type { DatabaseSync } from 'node:sqlite';

/** The bit of a transaction's `hidden` that keeps it back until its account is shown again. */
export const HIDDEN_HISTORY = 2;

/** With all that was hidden of it. */
export function showAccount(db: DatabaseSync, id: string): void {
  db.prepare('UPDATE accounts SET enabled = 1, shown_to = NULL WHERE id = ?').run(id);
  db.prepare('UPDATE transactions SET hidden = hidden & ~? WHERE account_id = ?').run(
    HIDDEN_HISTORY,
    id,
  );
}

/** Its past goes too, where the user wants that. */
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
