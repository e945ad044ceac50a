/*
 * Writes a plan's accounts to the database for the user: first one connection for each
 * institution, then the accounts, each followed by its holdings. Both loops derive the
 * connection's id from the same `bankCustomerKeys`, which is how an account refers to its
 * connection. Passing `waiting` overrides the status, fetch time, balance and delivery day, even
 * for a broken account.
 */
import type { DatabaseSync } from 'node:sqlite';
import { timeZoneOf } from '../auth/timeZone.ts';
import { institutionId } from '../domains/accounts/institutions.ts';
import { restoreAccountSettings } from '../domains/accounts/unlinkedAccounts.ts';
import { addDays } from '../support/days.ts';
import { beforeHistory } from './bankRecords.ts';
import { bankCustomerKeys } from './bankCustomerKeys.ts';
import type { BankCustomerOptions } from './BankCustomerOptions.ts';
import type { BankCustomerPlan } from './bankCustomerPlan.ts';
import { lastFetchOn } from './lastFetchOn.ts';

/**
 * Adds the accounts of a plan, and the connections to their banks. Pass `waiting` if the banks have
 * not delivered any data yet.
 */
export function insertAccounts(
  db: DatabaseSync,
  { accounts, broken }: Pick<BankCustomerPlan, 'accounts' | 'broken'>,
  { id: customerId, userId, from, today }: Omit<BankCustomerOptions, 'plan'>,
  waiting?: { balances: Record<string, number> },
): void {
  const keys = bankCustomerKeys(customerId);
  // `OR IGNORE` leaves a connection as it is if its row already exists, so the stored status wins
  // over the one computed here.
  const insertConnection = db.prepare(
    `INSERT OR IGNORE INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
       last_fetch, attributes, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  for (const institution of new Set(accounts.map((account) => account.institution))) {
    const isManual = institution === 'manual';
    // One broken account marks the whole connection as disconnected. Other accounts at the same
    // bank still count as delivered up to `today`.
    const isBroken = accounts.some(
      (account) => account.institution === institution && account.key === broken?.account,
    );
    // A working connection was last fetched yesterday evening: if `today` is 2024-05-10, the time
    // is 9:40 PM on 2024-05-09 in the user's zone. With `today` itself, the fetch could lie in the
    // future.
    const lastDay = isBroken ? broken!.lastDay : addDays(today, -1);
    insertConnection.run(
      keys.masterAccount(institution),
      userId,
      institutionId(institution),
      waiting ? 'waiting' : isBroken ? 'disconnected' : 'ok',
      waiting ? 'waiting' : isBroken ? 'requires_attention' : 'ok',
      isManual ? 'manual' : 'plaid',
      isManual || waiting ? null : lastFetchOn(lastDay, timeZoneOf(db, userId)),
      JSON.stringify(isManual ? ['active'] : ['active', 'linkable']),
      `${from}T15:00:00.000Z`,
    );
  }

  const insertAccount = db.prepare(
    `INSERT INTO accounts (id, user_id, master_account_id, name, number, category, custom_type,
       source, balance, credit_limit, apr, original_amount, origination_date, loan_kind, position,
       created_at, delivered_to)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const insertHolding = db.prepare(
    `INSERT INTO holdings (account_id, ticker, name, quantity, share, type)
     VALUES (?, ?, ?, ?, ?, ?)`,
  );
  accounts.forEach((account, position) => {
    const id = keys.account(account.key);
    const isManual = account.institution === 'manual';
    const deliveredTo = broken?.account === account.key ? broken.lastDay : today;
    // While waiting, `balances` needs an entry under each loan's key, and the delivery day is the
    // one before the simulated history starts. Manual accounts get no delivery day at all.
    insertAccount.run(
      id,
      userId,
      keys.masterAccount(account.institution),
      account.name,
      account.number,
      account.category,
      account.customType,
      isManual ? 'manual' : 'plaid',
      // Only loans show a balance before their bank has delivered data. Users recognize a loan by
      // its balance when they replace a manual debt with it.
      !waiting ? account.opening : account.category === 'loan' ? waiting.balances[account.key]! : 0,
      account.creditLimit ?? null,
      account.apr ?? null,
      account.originalAmount ?? null,
      account.originationDate ?? null,
      account.loanKind ?? null,
      position,
      `${from}T15:00:00.000Z`,
      isManual ? null : waiting ? beforeHistory(today) : deliveredTo,
    );
    restoreAccountSettings(db, id);
    for (const [ticker, name, quantity, share, type] of account.holdings ?? []) {
      insertHolding.run(id, ticker, name, quantity, share, type);
    }
  });
}
