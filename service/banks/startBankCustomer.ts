import type { DatabaseSync } from 'node:sqlite';
import { type BankRecords, keepRecords } from './bankRecords.ts';
import type { BankCustomerOptions } from './BankCustomerOptions.ts';
import { planFrom } from './planFrom.ts';
import { firstState, simulateDays } from './simulateDays.ts';

/**
 * Creates a bank customer with a simulated past. Stores the transactions in the bank's records
 * only, not in the user's accounts.
 */
export function startBankCustomer(
  db: DatabaseSync,
  { id, userId, personId = userId, plan: stored, from, today }: BankCustomerOptions,
): BankRecords {
  const plan = planFrom(stored);
  const state = firstState(plan, plan.name, from);
  const records = simulateDays(plan, state, { from, to: today });
  db.prepare(
    `INSERT INTO bank_customers (id, user_id, person_id, plan, last_day, state)
     VALUES (?, ?, ?, ?, ?, ?)`,
  ).run(id, userId, personId, JSON.stringify(stored), today, JSON.stringify(state));
  keepRecords(db, id, records, today);
  return records;
}
