import type { DatabaseSync } from 'node:sqlite';

const OWN = 'custom_name, custom_type, enabled, shown_to, include_in_net_worth, position';

export function rememberAccounts(db: DatabaseSync, connectionId: string): void {
  db.prepare(
    `INSERT OR REPLACE INTO unlinked_accounts (id, user_id, ${OWN})
     SELECT id, user_id, ${OWN} FROM accounts WHERE master_account_id = ?`,
  ).run(connectionId);
}

/**
 * Restores what the user had chosen for an account, such as its name, after the account is linked
 * again.
 */
export function restoreAccountSettings(db: DatabaseSync, id: string): void {
  db.prepare(
    `UPDATE accounts SET (${OWN}) = (SELECT ${OWN} FROM unlinked_accounts WHERE id = ?1)
     WHERE id = ?1 AND id IN (SELECT id FROM unlinked_accounts)`,
  ).run(id);
  db.prepare('DELETE FROM unlinked_accounts WHERE id = ?').run(id);
}
