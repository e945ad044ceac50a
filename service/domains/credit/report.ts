/*
 * Issues a credit report as a stored JSON document and reads it back until the next one is due.
 * `issueReportIfDue` asks `nextReportDate` whether 30 days have passed and then runs `issueReport`
 * in a transaction. That writes the document and, in the same order, one entry per account, which
 * `reportEntries` returns later. Days are ISO strings throughout, so comparing and sorting them as
 * text follows the calendar.
 */
import { Info } from 'luxon';
import { requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { inTransaction } from '../../inTransaction.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import {
  type CreditFile,
  creditFileOf,
  type FileAccount,
  hashOf,
  isOpenOn,
  keepListed,
  numberOf,
} from './creditFile.ts';
import { getsReports, subscriptionOf } from './subscription.ts';

const DAYS_BETWEEN_REPORTS = 30;
const MONTHS_REPORTED = 84;
const MONTHS_AN_INQUIRY_STAYS = 24;

const MONTH_NAMES = Info.months('long', { locale: 'en-US' });

const STREETS = ['COMMERCE ST', 'MARKET ST', 'LAKE AVE', 'CAPITOL SQ'];

/** Returns made-up contact details, which are always the same for the same lender. */
export function creditorOf(lender: string) {
  // The sum of the name's bytes picks every detail. For "AB" it is 65 + 66 = 131, which gives 231
  // CAPITOL SQ and a phone number ending in 31. Names with the same letters in another order share
  // their details.
  const seed = Buffer.from(lender).reduce((sum, byte) => sum + byte, 0);
  return {
    name: lender,
    address: `${100 + (seed % 800)} ${STREETS[seed % STREETS.length]}`,
    city: 'MADISON',
    state: 'WI',
    zipcode: '53703',
    phone: `60855501${String(seed % 100).padStart(2, '0')}`,
  };
}

/**
 * Returns the payment status of each completed month, grouped by year. The newest year comes first.
 */
function paymentHistories(account: FileAccount, day: string) {
  // The current month is left out because it is not complete.
  const lastFull = addMonths(startOfMonth(day), -1);
  // Takes the earlier date. The month of closing still counts, because the loop compares its first
  // day with the closing date.
  const last = [lastFull, account.closedOn ?? lastFull].sort()[0]!;
  // Takes the later date, so old accounts show at most 84 months. For a report in June, that is
  // from June seven years earlier through May. An account opened this month starts after `last`
  // and gets an empty history.
  const first = [
    startOfMonth(account.openedOn),
    addMonths(lastFull, 1 - MONTHS_REPORTED),
  ].sort()[1]!;
  const years = new Map<string, Record<string, string>>();
  for (let month = first; month <= last; month = addMonths(month, 1)) {
    const year = month.slice(0, 4);
    const name = MONTH_NAMES[Number(month.slice(5, 7)) - 1]!;
    // Adds the month to those already collected for its year. Months that are missing from `late`
    // count as paid on time.
    years.set(year, {
      calendar_year: year,
      ...years.get(year),
      [name]: account.late?.[month.slice(0, 7)] ?? 'OK',
    });
  }
  // The map keeps the order of insertion, oldest year first, so it is reversed.
  return [...years.values()].reverse();
}

/**
 * An inquiry made exactly 24 months before `day` has already dropped off. The score uses the same
 * window.
 */
export const inquiriesOn = ({ inquiries }: CreditFile, day: string) =>
  inquiries.filter(
    ({ date_of_inquiry: date }) => date <= day && date > addMonths(day, -MONTHS_AN_INQUIRY_STAYS),
  );

/**
 * Amounts become strings. A missing limit or original amount stays undefined, so `JSON.stringify`
 * leaves it out of the document.
 */
const describeAccount = (account: FileAccount, day: string) => ({
  name: account.lender,
  number: numberOf(account),
  type: account.type,
  classification: account.classification,
  responsibility: account.responsibility ?? 'Individual',
  open_closed: isOpenOn(account, day) ? 'Open' : 'Closed',
  date_opened: account.openedOn,
  status_date: isOpenOn(account, day) ? day : account.closedOn,
  balance: String(account.balanceOn(day)),
  limit: account.limit?.toString(),
  original_amount: account.originalAmount?.toString(),
  payment_histories: paymentHistories(account, day),
  creditor: creditorOf(account.lender),
});

/** Issues today’s report. It does not change until the next one is issued. */
export function issueReport(context: ServiceContext): void {
  const { db } = context;
  const [userId, day] = [requirePerson(context), todayOf(context)];
  const file = creditFileOf(context);
  keepListed(context, file, day);
  // Accounts that open after the report date are left out of both the document and the entries.
  const accounts = file.accounts.filter(({ openedOn }) => openedOn <= day);
  const document = {
    report_date: day,
    accounts: accounts.map((account) => describeAccount(account, day)),
    inquiries: inquiriesOn(file, day),
    public_records: file.records,
  };
  db.prepare('INSERT OR REPLACE INTO credit_reports VALUES (?, ?, ?)').run(
    userId,
    day,
    JSON.stringify(document),
  );
  // The old entries must go first. Accounts that appear again would otherwise violate the primary
  // key, and dropped ones would stay listed.
  db.prepare('DELETE FROM credit_report_entries WHERE user_id = ?').run(userId);
  const insert = db.prepare('INSERT INTO credit_report_entries VALUES (?, ?, ?)');
  for (const account of accounts) insert.run(userId, hashOf(account), account.accountId);
}

export function issuedReport(context: ServiceContext) {
  // A failed delivery hides even a report that is already stored, and with it the next date and
  // the entries.
  if (!getsReports(subscriptionOf(context))) return undefined;
  return context.db
    .prepare('SELECT issued_on, document FROM credit_reports WHERE user_id = ?')
    .get(requirePerson(context)) as { issued_on: string; document: string } | undefined;
}

export function nextReportDate(context: ServiceContext): string | null {
  const report = issuedReport(context);
  return report ? addDays(report.issued_on, DAYS_BETWEEN_REPORTS) : null;
}

export function issueReportIfDue(context: ServiceContext): void {
  // Without a report the date counts as past, so the first one is issued at once. On the due day
  // itself a new one is issued too. Callers must check `getsReports` first, because a user who
  // gets no reports has no next date either.
  if ((nextReportDate(context) ?? '') > todayOf(context)) return;
  inTransaction(context.db, () => issueReport(context));
}

/**
 * Returns the accounts of the issued report, in the order of the report. `account_id` is null if
 * the account was never linked.
 */
export const reportEntries = (context: ServiceContext) =>
  (issuedReport(context)
    ? context.db
        .prepare(
          'SELECT hash, account_id FROM credit_report_entries WHERE user_id = ? ORDER BY rowid',
        )
        .all(requirePerson(context))
    : []) as { hash: string; account_id: string | null }[];
