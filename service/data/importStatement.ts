/*
 * Reads a CSV statement of a card or savings account and stores its lines as transactions. The
 * text is split into fields, columns are found by their header names, and each row becomes a day,
 * a description and an amount in cents. Parsing finishes before the database is touched, so an
 * unreadable statement changes nothing. The import then replaces the days that the statement
 * covers and derives the account's balance from all of its transactions.
 */
import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { ServiceError } from '../context.ts';
import { categoryId } from './categories.ts';
import { startOfMonth } from './days.ts';

export interface StatementLine {
  date: string;
  description: string;
  /** Cents, positive for money out. */
  amount: number;
}

const invalid = () => new ServiceError('APPLE_CARD_INVALID_CSV', 'This statement can’t be read.');

/** Fields may be quoted, and then hold commas, line ends and doubled quotes. */
function readCsv(text: string): string[][] {
  const rows: string[][] = [[]];
  // The sticky flag makes each match start exactly where the last one ended. A quote that is never
  // closed therefore matches nothing and is refused, instead of being skipped.
  const pattern = /(?:"((?:[^"]|"")*)"|([^",\r\n]*))(,|\r?\n|\r|$)/gy;
  while (pattern.lastIndex < text.length) {
    const match = pattern.exec(text);
    if (!match) throw invalid();
    // Group 1 is set only for quoted fields, so a quoted empty field stays empty. A doubled quote
    // inside becomes a single one.
    rows.at(-1)!.push((match[1]?.replaceAll('""', '"') ?? match[2] ?? '').trim());
    // A line end at the very end of the text starts no further row.
    if (match[3] !== ',' && pattern.lastIndex < text.length) rows.push([]);
  }
  return rows.filter((row) => row.some(Boolean));
}

function readDay(text: string): string {
  const [, month, day, year] = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text) ?? [];
  // Turns 3/7/2024 into 2024-03-07. Text in another form is passed on as it is and must already be
  // an ISO date.
  const iso = year ? `${year}-${month!.padStart(2, '0')}-${day!.padStart(2, '0')}` : text;
  const isDay = /^\d{4}-\d{2}-\d{2}$/.test(iso) && !Number.isNaN(Date.parse(`${iso}T00:00:00Z`));
  // The round trip catches days that the parser may roll over, such as February 30 turning into
  // March 1. The check for an invalid date has to come first, because toISOString throws on one.
  if (!isDay || new Date(`${iso}T00:00:00Z`).toISOString().slice(0, 10) !== iso) throw invalid();
  return iso;
}

/** By digits, since a float would lose cents. */
function readCents(text: string): number {
  const [, sign, whole, cents = ''] = /^(-?)\$?([\d,]+)(?:\.(\d{1,2}))?$/.exec(text) ?? [];
  if (whole === undefined) throw invalid();
  // Pads the cents and joins the digits: -$1,234.5 gives 1234 and 50, so 123450, and then -123450.
  const amount = Number(whole.replaceAll(',', '') + cents.padEnd(2, '0'));
  return sign ? -amount : amount;
}

export function readStatement(text: string, isSavings: boolean): StatementLine[] {
  // A byte order mark in front of a quoted first header would keep readCsv from matching it.
  const [header, ...rows] = readCsv(text.replace(/^\uFEFF/, ''));
  if (!header) throw new ServiceError('APPLE_CARD_CSV_EMPTY', 'This statement is empty.');
  const column = (pattern: RegExp) => header.findIndex((name) => pattern.test(name));
  const date = column(/transaction date/i);
  // Prefers the merchant column and falls back to the description.
  const description = [column(/^merchant/i), column(/description/i)].find((index) => index >= 0);
  const amount = column(/^amount/i);
  const kind = column(/^(transaction )?type/i);
  if (date < 0 || description === undefined || amount < 0) throw invalid();
  if (rows.length === 0) {
    throw new ServiceError('APPLE_CARD_CSV_EMPTY', 'This statement is empty.');
  }
  return rows.map((row) => {
    const cents = readCents(row[amount] ?? '');
    // Without a type column, the index is -1 and the text is empty, so a savings line counts as
    // money out.
    const isMoneyIn = /credit|deposit|interest/i.test(row[kind] ?? '');
    return {
      date: readDay(row[date] ?? ''),
      description: row[description] || 'Apple',
      // Savings statements tell money in and out apart by words, card statements by the sign.
      amount: isSavings ? Math.abs(cents) * (isMoneyIn ? -1 : 1) : cents,
    };
  });
}

interface ImportOptions {
  userId: string;
  accountId: string;
  isSavings: boolean;
  text: string;
  overwriteExisting: boolean;
}

/** Takes a statement in once: replacing it doubles nothing. */
export function importStatement(
  db: DatabaseSync,
  { userId, accountId, isSavings, text, overwriteExisting }: ImportOptions,
): { importId: string; statementMonth: string } {
  const lines = readStatement(text, isSavings);
  const days = lines.map(({ date }) => date).sort();
  // ISO dates sort correctly as text. There is at least one line, since readStatement throws on a
  // statement without rows.
  const range = [days[0]!, days.at(-1)!] as const;
  const inRange = 'account_id = ? AND bank_date BETWEEN ? AND ?';
  // Any transaction of this account between the first and last day counts, both included,
  // whichever import it came from.
  const known = db.prepare(`SELECT 1 FROM transactions WHERE ${inRange}`).get(accountId, ...range);
  if (known && !overwriteExisting) {
    throw new ServiceError(
      'APPLE_CARD_TRANSACTIONS_ALREADY_EXIST',
      'Transactions of this statement were imported before. Do you want to replace them?',
    );
  }
  db.prepare(`DELETE FROM transactions WHERE ${inRange}`).run(accountId, ...range);

  const importId = `import_${randomUUID()}`;
  const insert = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
       bank_name, clean_name, category_id, service_id, type, import_id)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?,
       (SELECT id FROM services WHERE name = ? COLLATE NOCASE), 'purchase', ?)`,
  );
  // A payment counts as a card payment only if it is money in. The service is looked up by the
  // description, ignoring case, and stays null if no name matches.
  for (const { date, description, amount } of lines) {
    insert.run(
      `transaction_${randomUUID()}`,
      userId,
      accountId,
      date,
      date,
      date,
      amount,
      description,
      description,
      categoryId(/payment/i.test(description) && amount < 0 ? 'credit_card_payment' : 'other'),
      description,
      importId,
    );
  }

  const statementMonth = startOfMonth(range[1]);
  const total = db
    .prepare('SELECT coalesce(sum(amount), 0) AS total FROM transactions WHERE account_id = ?')
    .get(accountId)!['total'] as number;
  // Amounts are positive for money out, so a card's sum is what is owed. For savings the sign
  // flips: 500 in and 200 out sum to -300, a balance of 300.
  const balance = isSavings ? -total : total;
  db.prepare(
    `INSERT INTO account_balances (account_id, date, balance) VALUES (?, ?, ?)
     ON CONFLICT (account_id, date) DO UPDATE SET balance = excluded.balance`,
  ).run(accountId, range[1], balance);
  db.prepare('UPDATE accounts SET balance = ? WHERE id = ?').run(balance, accountId);
  return { importId, statementMonth };
}
