/*
 * Stores a plan's connections, accounts and holdings for one household. Each institution becomes
 * one connection, and its accounts point to it by an id that householdKeys derives from the
 * household, so the connections are written first. The same code serves accounts that show their
 * data at once and those still waiting for their bank, which differ in status, last fetch and
 * balance.
 */
import type { DatabaseSync } from 'node:sqlite';
import { institutionId } from '../domains/accounts/institutions.ts';
import { addDays } from '../support/days.ts';
import { householdKeys } from './householdKeys.ts';
import type { HouseholdOptions } from './HouseholdOptions.ts';
import type { HouseholdPlan } from './householdPlan.ts';
import { lastFetchOn } from './lastFetchOn.ts';

/** Connects the plan's accounts. Waiting ones show nothing of themselves before their bank delivers. */
export function insertAccounts(
  db: DatabaseSync,
  { accounts, broken }: HouseholdPlan,
  { id: householdId, userId, from, today }: HouseholdOptions,
  isWaiting = false,
): void {
  const keys = householdKeys(householdId);
  const insertConnection = db.prepare(
    `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
       last_fetch, attributes, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  // The Set keeps an institution with several accounts from getting several connections.
  for (const institution of new Set(accounts.map((account) => account.institution))) {
    const isManual = institution === 'manual';
    // One broken account marks the connection of its whole institution as disconnected.
    const isBroken = accounts.some(
      (account) => account.institution === institution && account.key === broken?.account,
    );
    // A working connection last delivered yesterday's data, a broken one that of its last day.
    const lastDay = isBroken ? broken!.lastDay : addDays(today, -1);
    // Either false, so that the status below falls through to the broken or ok case, or the status
    // itself, which then wins over both.
    const waiting = isWaiting && 'waiting';
    // Manual and waiting connections get no last fetch.
    insertConnection.run(
      keys.masterAccount(institution),
      userId,
      institutionId(institution),
      waiting || (isBroken ? 'disconnected' : 'ok'),
      waiting || (isBroken ? 'requires_attention' : 'ok'),
      isManual ? 'manual' : 'plaid',
      isManual || isWaiting ? null : lastFetchOn(lastDay),
      JSON.stringify(isManual ? ['active'] : ['active', 'linkable']),
      `${from}T15:00:00.000Z`,
    );
  }

  const insertAccount = db.prepare(
    `INSERT INTO accounts (id, user_id, master_account_id, name, number, category, custom_type,
       source, balance, credit_limit, apr, original_amount, origination_date, loan_kind, position,
       created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const insertHolding = db.prepare(
    `INSERT INTO holdings (account_id, ticker, name, quantity, share, type)
     VALUES (?, ?, ?, ?, ?, ?)`,
  );
  // The order of the accounts in the plan becomes their stored position.
  accounts.forEach((account, position) => {
    const id = keys.account(account.key);
    insertAccount.run(
      id,
      userId,
      keys.masterAccount(account.institution),
      account.name,
      account.number,
      account.category,
      account.customType,
      account.institution === 'manual' ? 'manual' : 'plaid',
      // A loan is told from its like by its balance, right after the link.
      isWaiting && account.category !== 'loan' ? 0 : account.opening,
      account.creditLimit ?? null,
      account.apr ?? null,
      account.originalAmount ?? null,
      account.originationDate ?? null,
      account.loanKind ?? null,
      position,
      `${from}T15:00:00.000Z`,
    );
    // An account without holdings adds no rows here.
    for (const [ticker, name, quantity, share, type] of account.holdings ?? []) {
      insertHolding.run(id, ticker, name, quantity, share, type);
    }
  });
}
