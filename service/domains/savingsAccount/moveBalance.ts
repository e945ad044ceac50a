import type { DatabaseSync } from 'node:sqlite';
import { type BankRecords, findSimulated } from '../../banks/bankRecords.ts';

/**
 * Adds a transfer of `cents` to the balances that the simulated bank has recorded since `day`.
 * Otherwise the balances that the bank delivers later would not include the transfer.
 */
function correctRecords(
  db: DatabaseSync,
  customerId: string,
  { key, day, cents }: { key: string; day: string; cents: number },
): void {
  const rows = db
    .prepare('SELECT day, records FROM bank_days WHERE bank_customer_id = ? AND day >= ?')
    .all(customerId, day) as { day: string; records: string }[];
  for (const row of rows) {
    const records = JSON.parse(row.records) as BankRecords;
    for (const entry of records.balances) if (entry.account === key) entry.balance += cents;
    db.prepare('UPDATE bank_days SET records = ? WHERE bank_customer_id = ? AND day = ?').run(
      JSON.stringify(records),
      customerId,
      row.day,
    );
  }
}

/**
 * Changes the balance in the simulated bank, too, so that the bank does not undo the transfer on
 * the next day.
 */
function updateSimulation(db: DatabaseSync, accountId: string, day: string, cents: number): void {
  const simulated = findSimulated(db, accountId);
  if (!simulated) return;
  const { id, key, state } = simulated;
  state.balances[key]! += cents;
  db.prepare('UPDATE bank_customers SET state = ? WHERE id = ?').run(JSON.stringify(state), id);
  correctRecords(db, id, { key, day, cents });
}

/**
 * Makes sure that the account's history has a balance for `day`. If it is missing, copies the last
 * earlier one.
 */
export function carryBalanceTo(db: DatabaseSync, accountId: string, day: string): void {
  db.prepare(
    `INSERT OR IGNORE INTO account_balances (account_id, date, balance)
     SELECT id, ?2, coalesce(
       (SELECT balance FROM account_balances WHERE account_id = ?1 AND date < ?2 ORDER BY date DESC LIMIT 1),
       balance)
     FROM accounts WHERE id = ?1`,
  ).run(accountId, day);
}

/** Adds `cents` to an account's balance, and to its history from `day` on. */
export function moveBalance(db: DatabaseSync, accountId: string, day: string, cents: number): void {
  carryBalanceTo(db, accountId, day);
  db.prepare(
    'UPDATE account_balances SET balance = balance + ? WHERE account_id = ? AND date >= ?',
  ).run(cents, accountId, day);
  db.prepare('UPDATE accounts SET balance = balance + ? WHERE id = ?').run(cents, accountId);
  updateSimulation(db, accountId, day, cents);
}
