import { createHash } from 'node:crypto';
import { dayOf, requirePerson, type ServiceContext } from '../../context.ts';
import { hasOnlyStatements, type AccountRow } from '../accounts/rows.ts';

export interface Address {
  address_line: string;
  city: string;
  state: string;
  zipcode: string;
}

/** An account as the credit bureau reports it. Amounts are in whole dollars. */
export interface Tradeline {
  lender: string;
  digits: string;
  type: string;
  classification: 'REVOLVING' | 'INSTALLMENT' | 'REAL ESTATE' | 'OTHER';
  responsibility?: string;
  openedOn: string;
  closedOn?: string;
  limit?: number | undefined;
  originalAmount?: number | undefined;
  /** Status of each month that was not paid on time, by month (`yyyy-MM`). */
  late?: Record<string, string>;
}

/**
 * An account at a bank that is not linked. Either its balance is fixed, or the user repays
 * `paidMonthly` of the original amount each month.
 */
export type UnlinkedTradeline = Tradeline & ({ balance: number } | { paidMonthly: number });

export interface FileFacts {
  accounts: UnlinkedTradeline[];
  inquiries: { date_of_inquiry: string; company_name: string; company_type: string }[];
  records: { filed_date: string; type: string; court: string; reference_number: string }[];
  moves: { on: string; address: Address }[];
}

export interface FileAccount extends Tradeline {
  accountId: string | null;
  balanceOn(day: string): number;
}

export type CreditFile = Omit<FileFacts, 'accounts'> & { accounts: FileAccount[] };

export function monthsBetween(from: string, to: string): number {
  const count = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7));
  return count(to) - count(from);
}

export const numberOf = ({ digits }: Tradeline) => `XXXXXXXX${digits}`;

/**
 * Returns the hash that identifies an account on the report. The app computes the same hash from
 * `name`, `number` and `date_opened`.
 */
export const hashOf = (account: Tradeline): string =>
  createHash('md5')
    .update([account.lender, numberOf(account), account.openedOn].join('|'))
    .digest('hex');

export const isOpenOn = (account: Tradeline, day: string) =>
  account.openedOn <= day && (account.closedOn === undefined || account.closedOn > day);

export function factsOf(context: ServiceContext): FileFacts {
  const row = context.db
    .prepare('SELECT facts FROM credit_files WHERE user_id = ?')
    .get(requirePerson(context));
  const facts = row ? (JSON.parse(row['facts'] as string) as FileFacts) : {};
  return { accounts: [], inquiries: [], records: [], moves: [], ...facts };
}

export function saveFacts(context: ServiceContext, facts: Partial<FileFacts>): void {
  context.db
    .prepare('INSERT OR REPLACE INTO credit_files VALUES (?, ?)')
    .run(requirePerson(context), JSON.stringify({ ...factsOf(context), ...facts }));
}

const toDollars = (cents: number) => Math.round(cents / 100);

function kindOf({
  category,
  custom_type: customType,
  name,
}: AccountRow): Pick<Tradeline, 'type' | 'classification'> {
  if (category === 'credit') return { type: 'Credit Card', classification: 'REVOLVING' };
  if (customType === 'mortgage') return { type: 'Mortgage', classification: 'REAL ESTATE' };
  if (/\b(auto|car)\b/i.test(name)) return { type: 'Auto Loan', classification: 'INSTALLMENT' };
  return {
    type: /student/i.test(name) ? 'Education Loan' : 'Personal Loan',
    classification: 'INSTALLMENT',
  };
}

const listedAccounts = (context: ServiceContext) =>
  new Map(
    context.db
      .prepare('SELECT account_id, listed FROM bureau_accounts WHERE user_id = ?')
      .all(requirePerson(context))
      .map((row) => [
        row['account_id'] as string,
        JSON.parse(row['listed'] as string) as UnlinkedTradeline,
      ]),
  );

/**
 * Stores the accounts of linked banks, so that they stay in the credit file after the user unlinks
 * a bank.
 */
export function keepListed(context: ServiceContext, file: CreditFile, day: string): void {
  const keep = context.db.prepare('INSERT OR REPLACE INTO bureau_accounts VALUES (?, ?, ?)');
  for (const account of file.accounts) {
    const { accountId, ...tradeline } = account;
    const listed = { ...tradeline, balance: account.balanceOn(day) };
    if (accountId) keep.run(requirePerson(context), accountId, JSON.stringify(listed));
  }
}

/**
 * Returns the person’s own linked cards and loans, including hidden ones. Leaves out the accounts
 * of their partner, because these are in the partner’s credit file.
 */
function linkedAccounts(
  context: ServiceContext,
  listed: ReadonlyMap<string, Tradeline>,
): FileAccount[] {
  const { db } = context;
  const found = db
    .prepare(
      `SELECT accounts.*, institutions.name AS lender FROM accounts
       JOIN master_accounts ON master_accounts.id = accounts.master_account_id
       JOIN institutions ON institutions.id = institution_id
       LEFT JOIN bank_links ON bank_links.master_account_id = master_accounts.id
       LEFT JOIN bank_customers ON bank_customers.id = bank_links.bank_customer_id
       WHERE coalesce(person_id, accounts.user_id) = ? AND category IN ('credit', 'loan')
         AND accounts.source != 'manual' AND master_accounts.status != 'waiting'
       ORDER BY accounts.rowid`,
    )
    .all(requirePerson(context)) as unknown as (AccountRow & { lender: string })[];
  const rows = found.filter((row) => !hasOnlyStatements(row));
  // For days before the bank’s history, use the first known balance.
  const balance = db.prepare(
    `SELECT coalesce(
       (SELECT balance FROM account_balances WHERE account_id = ?1 AND date <= ?2 ORDER BY date DESC),
       (SELECT balance FROM account_balances WHERE account_id = ?1 ORDER BY date), ?3) AS cents`,
  );
  // If an account’s opening date is unknown, uses the first day of its bank history. Without a
  // history, uses the day on which the account was linked.
  const firstDay = db.prepare(
    'SELECT coalesce(min(date), ?2) AS day FROM account_balances WHERE account_id = ?1 AND date < ?2',
  );
  const firstDayOf = ({ id, created_at: createdAt }: AccountRow) =>
    firstDay.get(id, dayOf(context, createdAt))!['day'] as string;
  return rows.map((row) => ({
    ...kindOf(row),
    accountId: row.id,
    lender: row.lender.toUpperCase(),
    digits: row.number ?? '',
    openedOn: listed.get(row.id)?.openedOn ?? row.origination_date ?? firstDayOf(row),
    limit: row.credit_limit === null ? undefined : toDollars(row.credit_limit),
    originalAmount: row.original_amount === null ? undefined : toDollars(row.original_amount),
    balanceOn: (day) => toDollars(balance.get(row.id, day, row.balance)!['cents'] as number),
  }));
}

const unlinked = (account: UnlinkedTradeline): FileAccount => ({
  ...account,
  accountId: null,
  balanceOn(day) {
    if (!isOpenOn(account, day)) return 0;
    if ('balance' in account) return account.balance;
    const paid = account.paidMonthly * monthsBetween(account.openedOn, day);
    return Math.max(0, (account.originalAmount ?? 0) - paid);
  },
});

/**
 * Returns an account of an unlinked bank. The account stays on the credit report, because the bank
 * continues to report it to the credit bureau.
 */
function unlinkedAccount(
  { db }: ServiceContext,
  accountId: string,
  listed: UnlinkedTradeline,
): FileAccount {
  // Finds the bank customer first, because searching the records of all customers would be too
  // slow.
  const balance = db.prepare(
    `SELECT line.value ->> 'balance' AS cents
     FROM bank_customers CROSS JOIN bank_days ON bank_customer_id = bank_customers.id
     JOIN json_each(records, '$.balances') AS line
     WHERE instr(?1, 'account_' || bank_customers.id || '_') = 1
       AND ?1 = 'account_' || bank_customers.id || '_' || (line.value ->> 'account') AND day <= ?2
     ORDER BY day DESC LIMIT 1`,
  );
  const known = unlinked(listed);
  return {
    ...known,
    accountId,
    balanceOn(day) {
      const row = balance.get(accountId, day);
      return row ? toDollars(row['cents'] as number) : known.balanceOn(day);
    },
  };
}

export function creditFileOf(context: ServiceContext): CreditFile {
  const facts = factsOf(context);
  const listed = listedAccounts(context);
  const linked = linkedAccounts(context, listed);
  for (const { accountId } of linked) listed.delete(accountId!);
  const accounts = [
    ...linked,
    ...[...listed].map(([accountId, account]) => unlinkedAccount(context, accountId, account)),
    ...facts.accounts.map(unlinked),
  ];
  // If a bank is linked twice, list each of its accounts only once.
  const hashes = accounts.map(hashOf);
  return {
    ...facts,
    accounts: accounts.filter((_, index) => hashes.indexOf(hashes[index]!) === index),
  };
}
