import type { DatabaseSync } from 'node:sqlite';
import { householdKeys } from './householdKeys.ts';
import type { HouseholdState } from './Ledger.ts';

/** What each card's last statement asked for, and when it is due. */
export function storeStatements(
  db: DatabaseSync,
  householdId: string,
  state: HouseholdState,
): void {
  const keys = householdKeys(householdId);
  const update = db.prepare(
    'UPDATE accounts SET statement_balance = ?, payment_due_date = ? WHERE id = ?',
  );
  for (const [key, { amount, due }] of Object.entries(state.statements)) {
    update.run(amount, due, keys.account(key));
  }
}
