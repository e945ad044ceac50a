import type { DatabaseSync } from 'node:sqlite';
import { detectCharges } from './detectCharges.ts';
import type { BankCustomerOptions } from './BankCustomerOptions.ts';
import { insertAccounts } from './insertAccounts.ts';
import { planFrom } from './planFrom.ts';
import { startBankCustomer } from './startBankCustomer.ts';
import { storeSimulation } from './storeSimulation.ts';

/** Creates a user's bank accounts, with their transactions up to today. */
export function createBankCustomer(db: DatabaseSync, options: BankCustomerOptions): void {
  const { id, userId, from, today, count } = options;
  const plan = planFrom(options.plan);
  const accounts = plan.accounts.filter(({ isUnlinked }) => !isUnlinked);
  insertAccounts(db, { ...plan, accounts }, options);

  const { broken } = plan;
  let { transactions, balances } = startBankCustomer(db, options);
  if (count !== undefined) {
    if (transactions.length < count) throw new Error('The history is too short');
    transactions = transactions.slice(-count);
    // Keeps the balances of the first day. Some of that day's transactions may be cut off, but its
    // final balances are right.
    const firstDay = transactions[0]!.day;
    balances = balances.filter(({ day }) => day >= firstDay);
  }
  const hasArrived = ({ account, day }: { account: string; day: string }) =>
    account !== broken?.account || day <= broken.lastDay;
  const arrived = {
    transactions: transactions.filter(hasArrived),
    balances: balances.filter(hasArrived),
  };
  const keys = new Set(accounts.map(({ key }) => key));
  detectCharges(db, { id, userId, plan, from, today, keys }, () =>
    storeSimulation(db, options, arrived, today),
  );
}
