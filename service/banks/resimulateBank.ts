/*
 * Replaces a bank's stored days with newly simulated ones for its cash and credit accounts, and
 * carries over the old records of its other accounts. The old days have to be read before they are
 * deleted, because both the kept records and the added purchases come from them.
 */
import type { DatabaseSync } from 'node:sqlite';
import { addDays } from '../support/days.ts';
import { beforeHistory, keepRecords, type BankRecords } from './bankRecords.ts';
import type { BankCustomerState } from './Ledger.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import { firstState, simulateDays } from './simulateDays.ts';
import { readTerms } from './readTerms.ts';

/**
 * Simulates the last 90 days of an unlinked bank again. Call this after you have changed the
 * paycheck or the bills in its plan. The transactions of loans and investments stay the same.
 */
export function resimulateBank(db: DatabaseSync, bankId: string): void {
  const row = db
    .prepare('SELECT plan, state, last_day FROM bank_customers WHERE id = ?')
    .get(bankId)!;
  const plan = planFrom(JSON.parse(row['plan'] as string) as StoredPlan);
  const former = JSON.parse(row['state'] as string) as BankCustomerState;
  const today = row['last_day'] as string;
  const from = addDays(beforeHistory(today), 1);

  const accounts = plan.accounts.filter(({ category }) => ['cash', 'credit'].includes(category));
  const isKept = ({ account }: { account: string }) => !accounts.some(({ key }) => key === account);
  const days = db
    .prepare('SELECT records FROM bank_days WHERE bank_customer_id = ? ORDER BY day')
    .all(bankId)
    .map(({ records }) => JSON.parse(records as string) as BankRecords);

  // The former seed gives each day the same random numbers as before. `count` and `checkNumber`
  // continue from their former values instead of restarting at 0 and 1041.
  const first = firstState({ ...plan, accounts }, former.seed, from);
  const state = { ...first, count: former.count, checkNumber: former.checkNumber };
  // Added purchases do not follow from the plan, so they are handed to the simulation, which
  // enters them again on their days.
  const added = days.flatMap((day) => day.transactions.filter(({ isAdded }) => isAdded));
  const options = { from, to: today, added, ...readTerms(db, bankId) };
  const { transactions, balances } = simulateDays({ ...plan, accounts }, state, options);
  db.prepare('DELETE FROM bank_days WHERE bank_customer_id = ?').run(bankId);
  keepRecords(
    db,
    bankId,
    {
      transactions: [...days.flatMap((day) => day.transactions.filter(isKept)), ...transactions],
      balances: [...days.flatMap((day) => day.balances.filter(isKept)), ...balances],
    },
    today,
  );
  // `simulateDays` has updated `state` to the end of `today`. Its balances go last so that they
  // replace the former ones, while loans and investments keep theirs.
  const last = { ...state, balances: { ...former.balances, ...state.balances } };
  db.prepare('UPDATE bank_customers SET state = ? WHERE id = ?').run(JSON.stringify(last), bankId);
}
