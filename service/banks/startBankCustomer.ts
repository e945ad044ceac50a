import type { DatabaseSync } from 'node:sqlite';
import { type BankRecords, keepRecords } from './bankRecords.ts';
import type { BankCustomerOptions } from './BankCustomerOptions.ts';
import type { BankCustomerState } from './Ledger.ts';
import { planFrom } from './planFrom.ts';
import { firstState, simulateDays } from './simulateDays.ts';

/**
 * Lives through the days from `from` to today. What came of them is in the banks' books alone. Those of
 * a `former` customer are written anew, and no transaction gets the id of one that was there before.
 */
export function startBankCustomer(
  db: DatabaseSync,
  { id, userId, personId = userId, plan: stored, from, today }: BankCustomerOptions,
  former?: Pick<BankCustomerState, 'count'>,
): BankRecords {
  const plan = planFrom(stored);
  const state = { ...firstState(plan, plan.name, from), ...(former && { count: former.count }) };
  const records = simulateDays(plan, state, { from, to: today });
  db.prepare('DELETE FROM bank_days WHERE bank_customer_id = ?').run(id);
  db.prepare(
    `INSERT INTO bank_customers (id, user_id, person_id, plan, last_day, state)
     VALUES (?, ?, ?, ?, ?, ?)
     ON CONFLICT (id) DO UPDATE SET plan = excluded.plan, last_day = excluded.last_day, state = excluded.state`,
  ).run(id, userId, personId, JSON.stringify(stored), today, JSON.stringify(state));
  keepRecords(db, id, records, today);
  return records;
}
