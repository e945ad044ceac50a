import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import type { DateTime } from 'luxon';
import { beforeHistory, fetchFromBanks } from '../../banks/bankRecords.ts';
import { findCharges } from '../../banks/findCharges.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import type { BankCustomerPlan } from '../../banks/bankCustomerPlan.ts';
import { insertAccounts } from '../../banks/insertAccounts.ts';
import type { BankCustomerState } from '../../banks/Ledger.ts';
import { planFrom, type StoredPlan } from '../../banks/planFrom.ts';
import { startBankCustomer } from '../../banks/startBankCustomer.ts';
import { inTransaction } from '../../inTransaction.ts';
import { addDays } from '../../support/days.ts';
import { showAccount } from '../accounts/hiddenHistory.ts';
import { writeAnew } from '../savingsAccount/ledger.ts';
import { markOnboarded } from '../onboarding/markOnboarded.ts';
import type { PublicToken } from './linkTokens.ts';
import { moveBank } from './moveBank.ts';
import { repairConnection } from './repairConnection.ts';

const DELIVERY_SECONDS = 5;

const keyOf = (institutionId: string): string => institutionId.replace('institution_', '');

function readCustomer(row: Record<string, unknown>) {
  return {
    id: row['id'] as string,
    userId: row['user_id'] as string,
    plan: planFrom(JSON.parse(row['plan'] as string) as StoredPlan),
    state: JSON.parse(row['state'] as string) as BankCustomerState,
  };
}

/** Where somebody has accounts at this bank, linked or not: the newest first. */
function customersAt(
  db: DatabaseSync,
  institutionId: string,
  { column, id }: { column: 'user_id' | 'person_id'; id: string },
) {
  const key = keyOf(institutionId);
  return db
    .prepare(`SELECT * FROM bank_customers WHERE ${column} = ? ORDER BY rowid DESC`)
    .all(id)
    .map(readCustomer)
    .filter(({ plan }) => plan.accounts.some((account) => account.institution === key))
    .map((customer) => ({
      ...customer,
      connectionId: bankCustomerKeys(customer.id).masterAccount(key),
    }));
}

/** Whoever signs in to a bank gets their own accounts, also in a household that they share. */
const ownAt = (db: DatabaseSync, institutionId: string, personId: string) =>
  customersAt(db, institutionId, { column: 'person_id', id: personId })[0];

const sharedAt = (db: DatabaseSync, institutionId: string, userId: string) =>
  customersAt(db, institutionId, { column: 'user_id', id: userId });

const accountsOf = ({ accounts }: BankCustomerPlan, institutionId: string) =>
  accounts.filter((account) => account.institution === keyOf(institutionId));

/** A bank that is linked again brings what it had brought: all else shows with one more sign-in. */
function accountsToLink(
  db: DatabaseSync,
  { id, plan }: { id: string; plan: BankCustomerPlan },
  institutionId: string,
) {
  const all = accountsOf(plan, institutionId);
  const wasLinked = db.prepare('SELECT 1 FROM unlinked_accounts WHERE id = ?');
  const known = all.filter(({ key }) => wasLinked.get(bankCustomerKeys(id).account(key)));
  return known.length > 0 ? known : all;
}

/** What a person has at a bank that isn't linked. */
export function accountsAt(
  db: DatabaseSync,
  personId: string,
  institutionId: string,
  today: string,
) {
  const own = ownAt(db, institutionId, personId);
  const institution = keyOf(institutionId);
  return own
    ? accountsToLink(db, own, institutionId)
    : accountsOf(planFrom({ kind: 'linked', institution, linkedOn: today }), institutionId);
}

/**
 * The household's connection to a bank: whatever name they sign in by, the accounts there are the same.
 * It keeps its id when the bank moves to another, and is found there even before it has moved itself.
 */
export function findConnection(db: DatabaseSync, userId: string, institutionId: string) {
  const ids = sharedAt(db, institutionId, userId).map(({ connectionId }) => connectionId);
  return db
    .prepare(
      `SELECT id, meta_status FROM master_accounts
       WHERE user_id = ?1 AND (institution_id = ?2 OR new_institution_id = ?2
           OR id IN (SELECT value FROM json_each(?3)))
         AND source IN ('plaid', 'akoya')
       ORDER BY meta_status = 'requires_attention'`,
    )
    .get(userId, institutionId, JSON.stringify(ids)) as
    { id: string; meta_status: string } | undefined;
}

/** What is kept by hand is no bank. */
export const isFirstBank = (db: DatabaseSync, userId: string): boolean =>
  !db
    .prepare("SELECT 1 FROM master_accounts WHERE user_id = ? AND source <> 'manual_debt'")
    .get(userId);

/** Who links a bank of which nothing is shown wants to see it again. */
function showIfAllHidden(db: DatabaseSync, connectionId: string): void {
  const accounts = db
    .prepare('SELECT id, enabled FROM accounts WHERE master_account_id = ?')
    .all(connectionId) as { id: string; enabled: number }[];
  if (accounts.some(({ enabled }) => enabled)) return;
  for (const { id } of accounts) showAccount(db, id);
}

/** Connects a bank, whose data follows some seconds later. One that is connected stays so, once. */
export function linkBank(
  db: DatabaseSync,
  { userId, personId = userId, institutionId }: PublicToken,
  now: DateTime,
  purpose?: string | null,
): string {
  const existing = findConnection(db, userId, institutionId);
  if (existing) showIfAllHidden(db, existing.id);
  if (existing?.meta_status === 'requires_attention') {
    repairConnection(db, userId, existing.id, now);
    db.prepare(
      `UPDATE master_accounts SET institution_id = new_institution_id, new_institution_id = NULL
       WHERE id = ? AND new_institution_id = ?`,
    ).run(existing.id, institutionId);
  }
  const today = now.toISODate()!;
  if (existing) {
    addMissingAccounts(db, { userId, institutionId, connectionId: existing.id }, now);
    return existing.id;
  }

  const own = ownAt(db, institutionId, personId);
  // What somebody had linked at home comes along.
  if (own && own.userId !== userId) moveBank(db, own.id, userId);
  if (!own) {
    startBankCustomer(db, {
      id: randomUUID().slice(0, 8),
      userId,
      plan: { kind: 'linked', institution: keyOf(institutionId), linkedOn: today },
      from: addDays(beforeHistory(today), 1),
      today,
      personId,
    });
  }
  const customer = ownAt(db, institutionId, personId)!;
  const { id: customerId, connectionId: id, state } = customer;
  const accounts = accountsToLink(db, customer, institutionId);
  insertAccounts(db, { accounts }, { id: customerId, userId, from: today, today }, state);
  if (accounts.some(({ customType }) => customType === 'checking')) markOnboarded(db, userId, now);
  // Onboarding shows what was found on its very next screen.
  const seconds = purpose === 'onboarding_transactions' ? 0 : DELIVERY_SECONDS;
  showIfAllHidden(db, id);
  db.prepare('UPDATE master_accounts SET created_at = ? WHERE id = ?').run(
    now.toUTC().toISO()!,
    id,
  );
  db.prepare('UPDATE accounts SET created_at = ? WHERE master_account_id = ?').run(
    now.toUTC().toISO()!,
    id,
  );
  db.prepare('INSERT INTO bank_links VALUES (?, ?, ?, ?, ?)').run(
    id,
    userId,
    customerId,
    today,
    now.plus({ seconds }).toUTC().toISO(),
  );
  return id;
}

/** Another sign-in may show accounts that the first one didn't. */
function addMissingAccounts(
  db: DatabaseSync,
  { userId, institutionId, connectionId }: Record<string, string>,
  now: DateTime,
): void {
  const customer = sharedAt(db, institutionId!, userId!).find(
    (known) => known.connectionId === connectionId,
  );
  if (!customer) return;
  const ids = bankCustomerKeys(customer.id);
  const today = now.toISODate()!;
  const isLinked = db.prepare('SELECT 1 FROM accounts WHERE id = ?');
  const accounts = accountsOf(customer.plan, institutionId!).filter(
    ({ key }) => !isLinked.get(ids.account(key)),
  );
  if (accounts.length === 0) return;
  const options = { id: customer.id, userId: userId!, from: today, today };
  insertAccounts(db, { accounts }, options, customer.state);
  const link = {
    master_account_id: connectionId!,
    bank_customer_id: customer.id,
    linked_on: today,
  };
  deliver(db, link, now.toUTC().toISO()!);
}

function deliver(db: DatabaseSync, link: Record<string, string>, time: string): void {
  const connectionId = link['master_account_id']!;
  const row = db
    .prepare('SELECT * FROM bank_customers WHERE id = ?')
    .get(link['bank_customer_id']!)!;
  const [userId, today] = [row['user_id'] as string, row['last_day'] as string];
  const { id, plan, state } = readCustomer(row);
  const ids = bankCustomerKeys(id);
  const accounts = plan.accounts.filter(
    ({ institution }) => ids.masterAccount(institution) === connectionId,
  );
  db.prepare(
    `UPDATE master_accounts SET status = 'ok', meta_status = 'ok', last_fetch = ? WHERE id = ?`,
  ).run(time, connectionId);
  const options = {
    id,
    userId,
    plan,
    keys: new Set(accounts.map(({ key }) => key)),
    from: addDays(beforeHistory(link['linked_on']!), 1),
    today,
  };
  findCharges(db, options, () => fetchFromBanks(db, { id, userId, state, today }));
  writeAnew(db, userId);
  db.prepare('UPDATE bank_links SET delivers_at = NULL WHERE master_account_id = ?').run(
    connectionId,
  );
}

/** Brings what the user's new banks have ready by now. Answers whether there was something. */
export function deliverBankData(db: DatabaseSync, userId: string, now: DateTime): boolean {
  const time = now.toUTC().toISO()!;
  const due = db.prepare('SELECT * FROM bank_links WHERE user_id = ? AND delivers_at <= ?');
  if (!due.get(userId, time)) return false;
  inTransaction(db, () => {
    for (const link of due.all(userId, time)) deliver(db, link as Record<string, string>, time);
  });
  return true;
}
