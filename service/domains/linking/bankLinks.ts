import type { DatabaseSync } from 'node:sqlite';
import type { DateTime } from 'luxon';
import { beforeHistory, fetchFromBanks } from '../../banks/bankRecords.ts';
import { detectCharges } from '../../banks/detectCharges.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import type { BankCustomerPlan } from '../../banks/bankCustomerPlan.ts';
import { insertAccounts } from '../../banks/insertAccounts.ts';
import type { BankCustomerState } from '../../banks/Ledger.ts';
import { planFrom, type StoredPlan } from '../../banks/planFrom.ts';
import { inTransaction } from '../../inTransaction.ts';
import { addDays } from '../../support/days.ts';
import { showAccount } from '../accounts/hiddenHistory.ts';
import { rewriteTransfers } from '../savingsAccount/ledger.ts';
import { markOnboarded } from '../onboarding/markOnboarded.ts';
import type { PublicToken } from './linkTokens.ts';
import { moveBank } from './moveBank.ts';
import { prepareBank } from './payAndBills.ts';
import { newPlan } from './personsBanks.ts';
import { repairConnection } from './repairConnection.ts';

const DELIVERY_SECONDS = 5;

const keyOf = (institutionId: string): string => institutionId.replace('institution_', '');

function readCustomer(row: Record<string, unknown>) {
  return {
    id: row['id'] as string,
    userId: row['user_id'] as string,
    plan: planFrom(JSON.parse(row['plan'] as string) as StoredPlan),
    username: row['username'] as string | null,
    state: JSON.parse(row['state'] as string) as BankCustomerState,
  };
}

type SignIn = Omit<PublicToken, 'masterAccountId'>;

/**
 * Returns the person's customer records at a bank, newest first. A person who has two usernames
 * there can have two records.
 */
function customersAt(db: DatabaseSync, institutionId: string, personId: string) {
  const key = keyOf(institutionId);
  return db
    .prepare('SELECT * FROM bank_customers WHERE person_id = ? ORDER BY rowid DESC')
    .all(personId)
    .map(readCustomer)
    .filter(({ plan }) => plan.accounts.some((account) => account.institution === key))
    .map((customer) => ({
      ...customer,
      connectionId: bankCustomerKeys(customer.id).masterAccount(key),
    }));
}

/**
 * Finds a person's unlinked accounts at a bank, even if these were last linked in another
 * household. Prefers accounts with the username of this sign-in.
 */
function findUnlinkedCustomer(
  db: DatabaseSync,
  { userId, personId = userId, institutionId, username }: SignIn,
) {
  const isLinked = db.prepare('SELECT 1 FROM master_accounts WHERE id = ?');
  const own = customersAt(db, institutionId, personId).filter(
    ({ connectionId }) => !isLinked.get(connectionId),
  );
  return own.find((customer) => customer.username === (username ?? null)) ?? own[0];
}

const accountsOf = ({ accounts }: BankCustomerPlan, institutionId: string) =>
  accounts.filter((account) => account.institution === keyOf(institutionId));

/**
 * Returns the accounts to link. If the bank was linked before, these are only the accounts that the
 * user had then.
 */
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

/** Returns the accounts that a user sees after signing in to a bank. */
export function accountsAt(db: DatabaseSync, login: SignIn, today: string) {
  const { userId, personId = userId, institutionId } = login;
  const linked = findConnection(db, login);
  const own = linked
    ? customersAt(db, institutionId, personId).find((one) => one.connectionId === linked.id)
    : findUnlinkedCustomer(db, login);
  return own
    ? accountsToLink(db, own, institutionId)
    : accountsOf(
        planFrom(newPlan(db, { userId, personId, institution: keyOf(institutionId) }, today)),
        institutionId,
      );
}

interface Connection {
  id: string;
  meta_status: string;
  username: string | null;
  accounts: number;
  shown: number;
}

/**
 * Finds the person's connection with the username of this sign-in. If there is none, returns one
 * that the sign-in repairs, because it is broken, hidden or incomplete.
 */
export function findConnection(
  db: DatabaseSync,
  { userId, personId = userId, institutionId, username }: SignIn,
): Connection | undefined {
  const customers = customersAt(db, institutionId, personId);
  const planned = new Map(
    customers.map(({ connectionId, plan }) => [
      connectionId,
      accountsOf(plan, institutionId).length,
    ]),
  );
  const connections = db
    .prepare(
      `SELECT master_accounts.id, meta_status, username,
         (SELECT count(*) FROM accounts WHERE master_account_id = master_accounts.id) AS accounts,
         (SELECT count(*) FROM accounts WHERE master_account_id = master_accounts.id AND enabled) AS shown
       FROM master_accounts
       LEFT JOIN bank_customers ON master_accounts.id GLOB 'connection_' || bank_customers.id || '_*'
       WHERE master_accounts.user_id = ?1 AND coalesce(person_id, ?4) = ?4
         AND (institution_id = ?2 OR new_institution_id = ?2
           OR master_accounts.id IN (SELECT value FROM json_each(?3)))
         AND source IN ('plaid', 'akoya')
       ORDER BY username IS NOT ?5, meta_status = 'requires_attention'`,
    )
    .all(
      userId,
      institutionId,
      JSON.stringify([...planned.keys()]),
      personId,
      username ?? null,
    ) as unknown as Connection[];
  return connections.find(
    ({ id, meta_status: status, accounts, shown, ...connection }) =>
      username === undefined ||
      connection.username === username ||
      status === 'requires_attention' ||
      shown === 0 ||
      accounts < (planned.get(id) ?? 0),
  );
}

/** Whether the user has no bank yet. Manual debts do not count as banks. */
export const isFirstBank = (db: DatabaseSync, userId: string): boolean =>
  !db
    .prepare("SELECT 1 FROM master_accounts WHERE user_id = ? AND source <> 'manual_debt'")
    .get(userId);

/**
 * Shows a connection's accounts again if all are hidden. Otherwise, the user would sign in to the
 * bank and see no accounts.
 */
function showIfAllHidden(db: DatabaseSync, connectionId: string): void {
  const accounts = db
    .prepare('SELECT id, enabled FROM accounts WHERE master_account_id = ?')
    .all(connectionId) as { id: string; enabled: number }[];
  if (accounts.some(({ enabled }) => enabled)) return;
  for (const { id } of accounts) showAccount(db, id);
}

/** Stores the username, so that the next sign-in with it finds the same accounts. */
export const rememberName = (
  db: DatabaseSync,
  connectionId: string,
  { username }: Pick<PublicToken, 'username'>,
): unknown =>
  db
    .prepare(
      `UPDATE bank_customers SET username = coalesce(?, username)
       WHERE ? GLOB 'connection_' || id || '_*'`,
    )
    .run(username ?? null, connectionId);

/**
 * Links a bank, which delivers its data a few seconds later. If the bank is already linked, keeps
 * the connection and repairs it if necessary.
 */
export function linkBank(
  db: DatabaseSync,
  login: PublicToken,
  now: DateTime,
  purpose?: string | null,
): string {
  const { userId, personId = userId, institutionId } = login;
  const existing = findConnection(db, login);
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
    rememberName(db, existing.id, login);
    addMissingAccounts(db, { userId, personId, institutionId, connectionId: existing.id }, now);
    return existing.id;
  }

  // Moves the person’s banks from other households to this one, too. Otherwise, two of their banks
  // could receive the same paycheck.
  const elsewhere = db.prepare(
    'SELECT id FROM bank_customers WHERE person_id = ? AND user_id <> ?',
  );
  for (const { id } of elsewhere.all(personId, userId)) moveBank(db, id as string, userId);
  const institution = keyOf(institutionId);
  prepareBank(
    db,
    { userId, personId, institution, customerId: findUnlinkedCustomer(db, login)?.id },
    today,
  );
  const customer = findUnlinkedCustomer(db, login)!;
  const { id: customerId, connectionId: id, state } = customer;
  const accounts = accountsToLink(db, customer, institutionId);
  insertAccounts(db, { accounts }, { id: customerId, userId, from: today, today }, state);
  if (accounts.some(({ customType }) => customType === 'checking')) markOnboarded(db, userId, now);
  // During onboarding, the bank delivers at once, because the next screen already shows its data.
  const seconds = purpose === 'onboarding_transactions' ? 0 : DELIVERY_SECONDS;
  showIfAllHidden(db, id);
  rememberName(db, id, login);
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

function addMissingAccounts(
  db: DatabaseSync,
  { userId, personId, institutionId, connectionId }: Record<string, string>,
  now: DateTime,
): void {
  const customer = customersAt(db, institutionId!, personId!).find(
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
  detectCharges(db, options, () => fetchFromBanks(db, { id, userId, state, today }));
  rewriteTransfers(db, userId);
  db.prepare('UPDATE bank_links SET delivers_at = NULL WHERE master_account_id = ?').run(
    connectionId,
  );
}

/** Delivers the data that the user's new banks have ready. Returns whether there was any. */
export function deliverBankData(db: DatabaseSync, userId: string, now: DateTime): boolean {
  const time = now.toUTC().toISO()!;
  const due = db.prepare('SELECT * FROM bank_links WHERE user_id = ? AND delivers_at <= ?');
  if (!due.get(userId, time)) return false;
  inTransaction(db, () => {
    for (const link of due.all(userId, time)) deliver(db, link as Record<string, string>, time);
  });
  return true;
}
