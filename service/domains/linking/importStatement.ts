import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { ServiceError } from '../../context.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { categoryId, STANDARD_CATEGORIES } from '../categories/standardCategories.ts';
import { withRulesApplied } from '../transactionRules/applyRules.ts';
import { replaceByBank, latestSequence, restoreEntry } from '../transactions/manualTransactions.ts';

interface StatementLine {
  date: string;
  /**
   * The day on which the bank booked the transaction. It decides to which statement the transaction
   * belongs.
   */
  bookedDate: string;
  description: string;
  /** The type of transaction in the statement's words, such as "Payment" or "Interest". */
  kind: string;
  /** The card issuer's own category, such as "Restaurants". */
  category: string;
  /** Cents, positive for money out. */
  amount: number;
}

const invalid = () => new ServiceError('APPLE_CARD_INVALID_CSV', 'This statement can’t be read.');

/**
 * Reads the rows of a CSV file. Fields in quotes may contain commas, line breaks and doubled
 * quotes.
 */
function readCsv(text: string): string[][] {
  const rows: string[][] = [[]];
  const pattern = /(?:"((?:[^"]|"")*)"|([^",\r\n]*))(,|\r?\n|\r|$)/gy;
  while (pattern.lastIndex < text.length) {
    const match = pattern.exec(text);
    if (!match) throw invalid();
    rows.at(-1)!.push((match[1]?.replaceAll('""', '"') ?? match[2] ?? '').trim());
    if (match[3] !== ',' && pattern.lastIndex < text.length) rows.push([]);
  }
  return rows.filter((row) => row.some(Boolean));
}

function readDay(text: string): string {
  const [, month, day, year] = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text) ?? [];
  const iso = year ? `${year}-${month!.padStart(2, '0')}-${day!.padStart(2, '0')}` : text;
  const isDay = /^\d{4}-\d{2}-\d{2}$/.test(iso) && !Number.isNaN(Date.parse(`${iso}T00:00:00Z`));
  if (!isDay || new Date(`${iso}T00:00:00Z`).toISOString().slice(0, 10) !== iso) throw invalid();
  return iso;
}

/**
 * The API returns amounts as 32-bit integers. If a larger amount were stored, no list that contains
 * it could be loaded.
 */
const LARGEST_AMOUNT = 2 ** 31 - 1;

/** Reads the digits as text, because calculating with floating-point numbers would lose cents. */
function readCents(text: string): number {
  const [, sign, whole, cents = ''] = /^(-?)\$?([\d,]+)(?:\.(\d{1,2}))?$/.exec(text) ?? [];
  if (whole === undefined) throw invalid();
  const amount = Number(whole.replaceAll(',', '') + cents.padEnd(2, '0'));
  if (amount > LARGEST_AMOUNT) throw invalid();
  return sign ? -amount : amount;
}

function readStatement(text: string, isSavings: boolean): StatementLine[] {
  const [header, ...rows] = readCsv(text.replace(/^\uFEFF/, ''));
  if (!header) throw new ServiceError('APPLE_CARD_CSV_EMPTY', 'This statement is empty.');
  const column = (pattern: RegExp) => header.findIndex((name) => pattern.test(name));
  const date = column(/transaction date/i);
  const bookedDate = column(/^(clearing|posted) date/i);
  const description = [column(/^merchant/i), column(/description/i)].find((index) => index >= 0);
  // Refuses card statements of other banks, because they may use the opposite signs. They have the
  // same columns, but only the statements of an Apple Card name the currency.
  const amount = column(isSavings ? /^amount/i : /^amount \(usd\)/i);
  const kinds = [column(/^(transaction )?type/i), column(/^activity type/i)];
  const category = column(/^category/i);
  if (date < 0 || description === undefined || amount < 0) throw invalid();
  if (rows.length === 0) {
    throw new ServiceError('APPLE_CARD_CSV_EMPTY', 'This statement is empty.');
  }
  return rows.map((row) => {
    const cents = readCents(row[amount] ?? '');
    const kind = kinds.map((index) => row[index] ?? '').join(' ');
    const isMoneyIn = /credit|deposit|interest/i.test(kind);
    const day = readDay(row[date] ?? '');
    return {
      date: day,
      bookedDate: row[bookedDate] ? readDay(row[bookedDate]) : day,
      description: row[description] || 'Apple',
      kind,
      category: row[category] ?? '',
      // Savings statements mark money in and out by words, card statements by the sign.
      amount: isSavings ? Math.abs(cents) * (isMoneyIn ? -1 : 1) : cents,
    };
  });
}

const CATEGORY_OF_WORDS: [words: RegExp, key: string][] = [
  [/grocer/i, 'groceries'],
  [/restaurant|food|drink|alcohol/i, 'dining_drinks'],
  [/airline|hotel|travel/i, 'travel_vacation'],
  [/transport|\b(gas|fuel|parking|auto)\b/i, 'auto_transport'],
  [/entertainment|recreation/i, 'entertainment_recreation'],
  [/medical|pharmac/i, 'medical'],
  [/health|fitness|wellness/i, 'health_fitness'],
  [/utilit/i, 'bills_utilities'],
  [/\b(interest|fees?)\b/i, 'fees'],
];

/**
 * Finds the standard category that matches the card issuer's own. Only categories of expenses can
 * match.
 */
function readCategory(text: string): string {
  const isSame = ({ label, categoryType }: (typeof STANDARD_CATEGORIES)[number]) =>
    categoryType === 'expense' && label.toLowerCase() === text.toLowerCase();
  return (
    STANDARD_CATEGORIES.find(isSame)?.key ??
    CATEGORY_OF_WORDS.find(([words]) => words.test(text))?.[1] ??
    'other'
  );
}

/** Returns the type of a transaction and its default category. */
function classify({ kind, description, category, amount }: StatementLine, isSavings: boolean) {
  const words = `${kind} ${description}`;
  if (isSavings) {
    return /interest/i.test(words) ? ['interest', 'income'] : ['transfer', 'savings_transfer'];
  }
  if (amount >= 0) return ['purchase', readCategory(category)];
  return /payment/i.test(words)
    ? ['payment', 'credit_card_payment']
    : ['refund', readCategory(category)];
}

interface ImportOptions {
  userId: string;
  /**
   * The person who imports the statement: the owner of the household (`userId`) or their partner.
   */
  personId: string;
  accountId: string;
  isSavings: boolean;
  text: string;
  overwriteExisting: boolean;
}

/**
 * The values that come from the bank. They identify a transaction, because the user cannot change
 * them.
 */
type BankLine = Pick<StatementLine, 'date' | 'bookedDate' | 'amount' | 'description'>;

const keyOf = ({ date, bookedDate, amount, description }: BankLine) =>
  JSON.stringify([date, bookedDate, amount, description]);

/**
 * Finds the imported transactions that this statement may replace. Leaves out imports by the user’s
 * partner that are not in the statement, because they may be from another card.
 */
function linesBetween(
  db: DatabaseSync,
  { accountId, personId }: Pick<ImportOptions, 'accountId' | 'personId'>,
  [from, to]: [string, string],
  lines: StatementLine[],
) {
  const keys = new Set(lines.map(keyOf));
  const known = db
    .prepare(
      `SELECT id, bank_date AS date, posted_date AS bookedDate, amount, bank_name AS description,
         imported_by IS ? AS isOwn
       FROM transactions WHERE account_id = ? AND posted_date BETWEEN ? AND ?
         AND import_id IS NOT NULL AND split_parent_id IS NULL ORDER BY isOwn DESC, sequence`,
    )
    .all(personId, accountId, from, to) as unknown as (BankLine & { id: string; isOwn: number })[];
  return Map.groupBy(
    known.filter((line) => line.isOwn || keys.has(keyOf(line))),
    keyOf,
  );
}

/**
 * Adds a balance of 0 for each imported month. The app shows a month without a balance as a missing
 * statement.
 */
function noteMonths(db: DatabaseSync, accountId: string, from: string, to: string): void {
  const insert = db.prepare(
    'INSERT OR IGNORE INTO account_balances (account_id, date, balance) VALUES (?, ?, 0)',
  );
  for (let month = startOfMonth(from); month <= to; month = addMonths(month, 1)) {
    const end = addDays(addMonths(month, 1), -1);
    insert.run(accountId, end < to ? end : to);
  }
}

/**
 * Imports a statement. If it replaces an earlier one, transactions that are in both keep everything
 * that the user has edited. Days that the statement does not cover do not change.
 */
export function importStatement(
  db: DatabaseSync,
  options: ImportOptions,
): { importId: string; statementMonth: string } {
  const { userId, personId, accountId, isSavings, text, overwriteExisting } = options;
  const lines = readStatement(text, isSavings);
  const days = lines.map(({ bookedDate }) => bookedDate).sort();
  const [firstDay, lastDay] = [days[0]!, days.at(-1)!];
  const known = linesBetween(db, options, [firstDay, lastDay], lines);
  if (known.size > 0 && !overwriteExisting) {
    throw new ServiceError(
      'APPLE_CARD_TRANSACTIONS_ALREADY_EXIST',
      'Transactions of this statement were imported before. Do you want to replace them?',
    );
  }

  const importId = `import_${randomUUID()}`;
  const latest = latestSequence(db);
  const keep = db.prepare(
    `UPDATE transactions SET import_id = ?1,
       -- A transaction that both people have imported belongs to the owner of the household.
       imported_by = iif(imported_by = user_id, user_id, ?3)
     WHERE id = ?2 OR split_parent_id = ?2`,
  );
  const insert = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
       bank_name, clean_name, category_id, service_id, type, import_id, imported_by)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?,
       (SELECT id FROM services WHERE name = ? COLLATE NOCASE), ?, ?, ?)`,
  );
  withRulesApplied(db, userId, () => {
    for (const line of lines) {
      const { date, bookedDate, description, amount } = line;
      const same = known.get(keyOf(line))?.shift();
      if (same) {
        keep.run(importId, same.id, personId);
        continue;
      }
      const [type, category] = classify(line, isSavings) as [string, string];
      insert.run(
        `transaction_${randomUUID()}`,
        userId,
        accountId,
        date,
        date,
        bookedDate,
        amount,
        description,
        description,
        categoryId(category),
        description,
        type,
        importId,
        personId,
      );
    }
  });
  const remove = db.prepare('DELETE FROM transactions WHERE id = ?');
  for (const { id, isOwn } of [...known.values()].flat()) {
    if (!isOwn) continue;
    restoreEntry(db, id);
    remove.run(id);
  }
  replaceByBank(db, accountId, latest);
  noteMonths(db, accountId, firstDay, lastDay);
  return { importId, statementMonth: startOfMonth(lastDay) };
}
