import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { ServiceError } from '../../context.ts';
import { startOfMonth } from '../../support/days.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { withRulesApplied } from '../rules/applyRules.ts';

interface StatementLine {
  date: string;
  /** When the bank booked it: that decides to which statement it belongs. */
  bookedDate: string;
  description: string;
  /** What the statement calls it, such as "Payment" or "Interest". */
  kind: string;
  /** Cents, positive for money out. */
  amount: number;
}

const invalid = () => new ServiceError('APPLE_CARD_INVALID_CSV', 'This statement can’t be read.');

/** Fields may be quoted, and then hold commas, line ends and doubled quotes. */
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

/** The API answers amounts as 32-bit numbers: a larger one would break every list that it is in. */
const LARGEST_AMOUNT = 2 ** 31 - 1;

/** By digits, since a float would lose cents. */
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
  const amount = column(/^amount/i);
  const kinds = [column(/^(transaction )?type/i), column(/^activity type/i)];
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
      // Savings statements tell money in and out apart by words, card statements by the sign.
      amount: isSavings ? Math.abs(cents) * (isMoneyIn ? -1 : 1) : cents,
    };
  });
}

/** The kind of transaction, and its category until the user chooses another. */
function classify({ kind, description, amount }: StatementLine, isSavings: boolean) {
  const words = `${kind} ${description}`;
  if (isSavings) {
    return /interest/i.test(words) ? ['interest', 'income'] : ['transfer', 'savings_transfer'];
  }
  if (amount >= 0) return ['purchase', 'other'];
  return /payment/i.test(words) ? ['payment', 'credit_card_payment'] : ['refund', 'other'];
}

interface ImportOptions {
  userId: string;
  accountId: string;
  isSavings: boolean;
  text: string;
  overwriteExisting: boolean;
}

/** The balance at the end of each statement, from all that the statements hold. */
function restateBalances(db: DatabaseSync, accountId: string, isSavings: boolean): void {
  // What was split is there twice: whole and in parts.
  db.prepare(
    `UPDATE account_balances SET balance = ? * (
       SELECT coalesce(sum(amount), 0) FROM transactions
       WHERE account_id = account_balances.account_id AND split_parent_id IS NULL
         AND posted_date <= account_balances.date)
     WHERE account_id = ?`,
  ).run(isSavings ? -1 : 1, accountId);
  db.prepare(
    `UPDATE accounts SET balance = (
       SELECT balance FROM account_balances WHERE account_id = accounts.id
       ORDER BY date DESC LIMIT 1)
     WHERE id = ?`,
  ).run(accountId);
}

/** Takes a statement in once: replacing it doubles nothing and leaves the other months alone. */
export function importStatement(
  db: DatabaseSync,
  { userId, accountId, isSavings, text, overwriteExisting }: ImportOptions,
): { importId: string; statementMonth: string } {
  const lines = readStatement(text, isSavings);
  const lastDay = lines
    .map(({ bookedDate }) => bookedDate)
    .sort()
    .at(-1)!;
  const month = lastDay.slice(0, 7);
  const imports = `import_${month}_`;
  const ofMonth = 'account_id = ? AND import_id GLOB ?';
  const pattern = `${imports}*`;
  const known = db.prepare(`SELECT 1 FROM transactions WHERE ${ofMonth}`).get(accountId, pattern);
  if (known && !overwriteExisting) {
    throw new ServiceError(
      'APPLE_CARD_TRANSACTIONS_ALREADY_EXIST',
      'Transactions of this statement were imported before. Do you want to replace them?',
    );
  }
  db.prepare(`DELETE FROM transactions WHERE ${ofMonth}`).run(accountId, pattern);

  const importId = `${imports}${randomUUID()}`;
  const insert = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
       bank_name, clean_name, category_id, service_id, type, import_id)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?,
       (SELECT id FROM services WHERE name = ? COLLATE NOCASE), ?, ?)`,
  );
  withRulesApplied(db, userId, () => {
    for (const line of lines) {
      const { date, bookedDate, description, amount } = line;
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
      );
    }
  });

  db.prepare('DELETE FROM account_balances WHERE account_id = ? AND date GLOB ?').run(
    accountId,
    `${month}-*`,
  );
  db.prepare('INSERT INTO account_balances (account_id, date, balance) VALUES (?, ?, 0)').run(
    accountId,
    lastDay,
  );
  restateBalances(db, accountId, isSavings);
  return { importId, statementMonth: startOfMonth(lastDay) };
}
