import type { DatabaseSync } from 'node:sqlite';
import { insertRow } from '../../support/insertRow.ts';
import { statementCustomerId } from './statementCustomerId.ts';

/**
 * Separates imported statements when a person leaves a shared household. Both people import into
 * the same account, so this person's transactions move to an account of their own.
 */
export function separateStatements(db: DatabaseSync, householdId: string, personId: string): void {
  const shared = db.prepare(
    `SELECT * FROM accounts WHERE user_id = ?1 AND id IN
       (SELECT account_id FROM transactions
        WHERE user_id = ?1 AND imported_by = ?2 AND split_parent_id IS NULL)`,
  );
  for (const account of shared.all(householdId, personId)) {
    const [id, connectionId] = [account['id'], account['master_account_id']] as [string, string];
    const toOwn = (key: string) =>
      key.replace(statementCustomerId(householdId), statementCustomerId(personId));
    const own = { id: toOwn(id), master_account_id: toOwn(connectionId) };
    const connection = db.prepare('SELECT * FROM master_accounts WHERE id = ?').get(connectionId)!;
    insertRow(db, 'master_accounts', { ...connection, id: own.master_account_id });
    insertRow(db, 'accounts', { ...account, ...own });
    db.prepare(
      `UPDATE transactions SET account_id = ?1 WHERE account_id = ?2 AND ?3 = (
         SELECT imported_by FROM transactions AS whole
         WHERE whole.id = coalesce(transactions.split_parent_id, transactions.id))`,
    ).run(own.id, id, personId);
    // Deletes the balances of months that have no transactions left. Otherwise, the app would show
    // the statements of these months as imported.
    db.prepare(
      `DELETE FROM account_balances WHERE account_id = ?1 AND substr(date, 1, 7) NOT IN
         (SELECT substr(posted_date, 1, 7) FROM transactions WHERE account_id = ?1)`,
    ).run(id);
    db.prepare(
      `DELETE FROM master_accounts WHERE id = ?
         AND NOT EXISTS (SELECT 1 FROM transactions WHERE account_id = ?)`,
    ).run(connectionId, id);
  }
}
