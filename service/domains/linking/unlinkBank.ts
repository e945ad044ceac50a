import type { DatabaseSync } from 'node:sqlite';
import { detectAtOtherBanks } from '../../banks/detectCharges.ts';
import { deleteAccount } from '../accounts/deleteAccount.ts';
import { rememberAccounts } from '../accounts/unlinkedAccounts.ts';
import { rememberPayments, suspendBills } from '../recurring/suspendedBills.ts';
import { restoreEntry } from '../transactions/manualTransactions.ts';
import { replaceMain } from './payAndBills.ts';

/**
 * Deletes a bank's accounts, transactions and balances. Keeps other data about the accounts, such
 * as alerts, for when the bank is linked again. Restores manual transactions that the bank's
 * transactions had replaced.
 */
export function unlinkBank(db: DatabaseSync, userId: string, connectionId: string): void {
  const byHand = db
    .prepare("SELECT id FROM accounts WHERE master_account_id = ? AND source = 'manual'")
    .all(connectionId);
  for (const { id } of byHand) deleteAccount(db, id as string);
  rememberAccounts(db, connectionId);
  rememberPayments(db, connectionId);
  const lines = db.prepare(
    `SELECT id FROM transactions WHERE entry NOT NULL
       AND account_id IN (SELECT id FROM accounts WHERE master_account_id = ?)`,
  );
  for (const { id } of lines.all(connectionId)) restoreEntry(db, id as string);
  db.prepare('DELETE FROM master_accounts WHERE id = ?').run(connectionId);
  replaceMain(db, connectionId);
  suspendBills(db, userId);
  detectAtOtherBanks(db, userId);
}
