import type { DatabaseSync } from 'node:sqlite';
import { fileDeposits } from '../domains/manualIncome/fileDeposits.ts';
import { replaceByBank, latestSequence } from '../domains/transactions/manualTransactions.ts';
import { addDays, toNumber } from '../support/days.ts';
import { bankCustomerKeys } from './bankCustomerKeys.ts';
import { type Entry, type BankCustomerState, Ledger } from './Ledger.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import type { simulateDays } from './simulateDays.ts';
import { storeSimulation } from './storeSimulation.ts';

/** The number of days for which a newly linked bank delivers transactions. */
export const HISTORY_DAYS = 90;

export type BankRecords = ReturnType<typeof simulateDays>;

/** Returns the day before the oldest transactions that a newly linked bank delivers. */
export const beforeHistory = (linkedOn: string): string => addDays(linkedOn, -HISTORY_DAYS - 1);

/**
 * Stores simulated days in the bank's own records. If the bank is not linked or its connection is
 * broken, it can deliver the transactions later.
 */
export function keepRecords(
  db: DatabaseSync,
  customerId: string,
  { transactions, balances }: BankRecords,
  today: string,
): void {
  const days = new Map<string, BankRecords>();
  const on = (day: string) => {
    if (!days.has(day)) days.set(day, { transactions: [], balances: [] });
    return days.get(day)!;
  };
  for (const balance of balances) on(balance.day).balances.push(balance);
  for (const transaction of transactions) on(transaction.day).transactions.push(transaction);

  const oldest = beforeHistory(today);
  const insert = db.prepare('INSERT INTO bank_days VALUES (?, ?, ?)');
  for (const [day, records] of days) {
    if (day > oldest) insert.run(customerId, day, JSON.stringify(records));
  }
  // Deletes old days, except for those that an account with a broken connection has not received
  // yet.
  db.prepare(
    `DELETE FROM bank_days WHERE bank_customer_id = ?1 AND day <= ?2 AND day <= (
       SELECT coalesce(min(delivered_to), ?2) FROM accounts WHERE id GLOB ?3)`,
  ).run(customerId, oldest, bankCustomerKeys(customerId).account('*'));
}

interface BankCustomer {
  id: string;
  userId: string;
  state: BankCustomerState;
  today: string;
}

/** Delivers to all connected accounts what their banks have recorded since the last delivery. */
export function fetchFromBanks(db: DatabaseSync, { id, userId, state, today }: BankCustomer): void {
  const keys = bankCustomerKeys(id);
  const find = db.prepare(
    `SELECT delivered_to AS day FROM accounts
     JOIN master_accounts ON master_accounts.id = master_account_id
     WHERE accounts.id = ? AND delivered_to < ? AND master_accounts.status = 'ok'`,
  );
  const delivered = new Map(
    Object.keys(state.balances).flatMap((key) => {
      const row = find.get(keys.account(key), today);
      return row ? [[key, row['day'] as string] as const] : [];
    }),
  );
  if (delivered.size === 0) return;

  const records = db
    .prepare('SELECT records FROM bank_days WHERE bank_customer_id = ? AND day > ? ORDER BY day')
    .all(id, [...delivered.values()].sort()[0]!)
    .map((row) => JSON.parse(row['records'] as string) as BankRecords);
  const isMissing = ({ account, day }: { account: string; day: string }) =>
    day > (delivered.get(account) ?? today);
  const transactions = records.flatMap((day) => day.transactions.filter(isMissing));
  const balances = records.flatMap((day) => day.balances.filter(isMissing));
  const known = latestSequence(db);
  storeSimulation(db, { id, userId }, { transactions, balances }, today);
  fileDeposits(db, userId, known);

  const update = db.prepare('UPDATE accounts SET delivered_to = ? WHERE id = ?');
  for (const key of delivered.keys()) {
    update.run(today, keys.account(key));
    replaceByBank(db, keys.account(key), known);
  }
}

/** Finds the bank customer behind an account, if any, and the account's key in their plan. */
export function findSimulated(db: DatabaseSync, accountId: string) {
  const rows = db
    .prepare(
      `SELECT id, user_id AS userId, plan, state, last_day AS today FROM bank_customers
       WHERE user_id = (SELECT user_id FROM accounts WHERE id = ?)`,
    )
    .all(accountId) as unknown as (Omit<BankCustomer, 'state'> & { plan: string; state: string })[];
  for (const row of rows) {
    const state = JSON.parse(row.state) as BankCustomerState;
    const keys = bankCustomerKeys(row.id);
    const key = Object.keys(state.balances).find((name) => keys.account(name) === accountId);
    if (key !== undefined) return { ...row, key, state };
  }
  return undefined;
}

/** Adds a purchase from outside the simulation. The bank records and delivers it like any other. */
export function addPurchase(
  db: DatabaseSync,
  accountId: string,
  purchase: Omit<Entry, 'account'>,
): void {
  const simulated = findSimulated(db, accountId);
  if (!simulated) return;
  const { id, userId, key, plan, state, today } = simulated;
  const stored = planFrom(JSON.parse(plan) as StoredPlan);
  const ledger = new Ledger(stored, state, { from: today, to: today });
  ledger.beginDay(toNumber(today));
  const transaction = ledger.add({ ...purchase, account: key, type: 'purchase', isAdded: true });
  ledger.endDay();
  db.prepare('UPDATE bank_customers SET state = ? WHERE id = ?').run(JSON.stringify(state), id);
  db.prepare(
    `UPDATE bank_days SET records = json_set(records, '$.transactions[#]', json(?), '$.balances', json(?))
     WHERE bank_customer_id = ? AND day = ?`,
  ).run(JSON.stringify(transaction), JSON.stringify(ledger.balances), id, today);

  // If the account has not received today's transactions yet, the bank will deliver the purchase
  // together with them.
  if (
    !db.prepare('SELECT 1 FROM accounts WHERE id = ? AND delivered_to >= ?').get(accountId, today)
  )
    return;
  const known = latestSequence(db);
  const balances = ledger.balances.filter(({ account }) => account === key);
  storeSimulation(db, { id, userId }, { transactions: [transaction], balances }, today);
  replaceByBank(db, accountId, known);
}
