import type { DatabaseSync } from 'node:sqlite';

/**
 * A bank transaction can replace a manual one only if their dates are at most this many days apart.
 */
const DAYS_APART = 3;

interface Entry {
  id: string;
  amount: number;
  date: string;
  bankDate: string;
  /**
   * The name that a matching bank transaction must have. Null if the manual transaction has an
   * account, because its name does not matter then.
   */
  name: string | null;
  bankName: string;
}

/**
 * Returns the highest `sequence` of all transactions. Transactions that are added later have a
 * higher one, so callers can find them.
 */
export const latestSequence = (db: DatabaseSync): number =>
  Number(db.prepare('SELECT max(sequence) AS latest FROM transactions').get()!['latest']);

/**
 * SQL condition for transactions that the user entered without an account, before linking this
 * bank. Later ones may be cash purchases, so the bank's transactions do not replace them.
 */
const IS_OF_NO_ACCOUNT = `account_id IS NULL AND :enteredOn = :accountId
  AND user_id = (SELECT user_id FROM accounts WHERE id = :accountId)
  AND NOT EXISTS (SELECT 1 FROM json_each(entered_beside)
    WHERE value = (SELECT master_account_id FROM accounts WHERE id = :accountId))`;

/** Replaces a transaction with another one, which takes over all changes that the user has made. */
function takePlaceOf(db: DatabaseSync, former: string, own: string): void {
  db.prepare(
    `UPDATE transactions AS own SET
       category_id = iif(former.category_id = 'category_other', own.category_id, former.category_id),
       former_category_id = coalesce(own.former_category_id,
         iif(former.former_category_id IS NULL, NULL, own.category_id)),
       custom_name = coalesce(former.custom_name, own.custom_name),
       note = coalesce(former.note, own.note),
       subscription_id = coalesce(own.subscription_id, former.subscription_id),
       ignored_from = coalesce(former.ignored_from, own.ignored_from),
       tax_deductible = max(former.tax_deductible, own.tax_deductible),
       hidden = own.hidden | (former.hidden & 1)
     FROM transactions AS former WHERE former.id = ? AND own.id = ?`,
  ).run(former, own);
  db.prepare(
    `UPDATE transactions AS part SET split_parent_id = own.id, account_id = own.account_id,
       manual = own.manual, hidden = own.hidden & ~1
     FROM transactions AS own WHERE part.split_parent_id = ? AND own.id = ?`,
  ).run(former, own);
  for (const table of ['transaction_tags', 'transaction_overrides', 'rule_effects'])
    db.prepare(`UPDATE OR IGNORE ${table} SET transaction_id = ? WHERE transaction_id = ?`).run(
      own,
      former,
    );
  db.prepare('DELETE FROM transactions WHERE id = ?').run(former);
}

/**
 * SQL for the number of days between a bank transaction and a manual one. Uses the nearer of two
 * dates: `:date`, which the user can change, and `:bankDate`, the original date.
 */
const DISTANCE = `min(abs(julianday(bank_date) - julianday(:date)),
  abs(julianday(bank_date) - julianday(:bankDate)))`;

/**
 * Replaces manual transactions with the bank's new transactions for the same purchases, and keeps
 * the user's changes. A bank transaction is new if its `sequence` is above `known`. An older one
 * belongs to a different purchase, even if it looks the same.
 */
export function replaceByBank(
  db: DatabaseSync,
  accountId: string,
  known = 0,
  enteredOn = accountId,
): void {
  const entries = db
    .prepare(
      `SELECT id, amount, date, bank_date AS bankDate, bank_name AS bankName,
         iif(account_id IS NULL, clean_name, NULL) AS name FROM transactions
       WHERE (account_id = :enteredOn OR ${IS_OF_NO_ACCOUNT}) AND manual = 1 AND split_parent_id IS NULL
         AND max(date, bank_date) >= (SELECT date(min(bank_date), '-${DAYS_APART} days') FROM transactions
           WHERE account_id = :accountId AND manual = 0 AND sequence > :known)
       ORDER BY date, sequence`,
    )
    .all({ accountId, known, enteredOn }) as unknown as Entry[];
  const taken: string[] = [];
  for (const { id: entry, ...purchase } of entries) {
    const own = db
      .prepare(
        `SELECT id FROM transactions
         WHERE account_id = :accountId AND manual = 0 AND sequence > :known
           AND split_parent_id IS NULL AND amount = :amount
           AND (:name IS NULL OR :name COLLATE NOCASE IN (clean_name, custom_name, bank_name)
             OR bank_name = :bankName)
           AND ${DISTANCE} <= ${DAYS_APART}
           AND id NOT IN (SELECT value FROM json_each(:taken))
         ORDER BY ${DISTANCE}, sequence`,
      )
      .get({ accountId, ...purchase, known, taken: JSON.stringify(taken) })?.['id'] as
      string | undefined;
    if (own === undefined) continue;
    taken.push(own);
    db.prepare(
      `UPDATE transactions SET entry = (
         SELECT json_object('sequence', sequence, 'id', id, 'name', clean_name, 'date', date,
           'beside', entered_beside)
         FROM transactions WHERE id = ? AND account_id IS NULL)
       WHERE id = ?`,
    ).run(entry, own);
    takePlaceOf(db, entry, own);
  }
}

/**
 * Restores the manual transaction that a bank's transaction has replaced, with the user's latest
 * changes. Needed before the bank's transaction is deleted.
 */
export function restoreEntry(db: DatabaseSync, lineId: string): void {
  const entry = db
    .prepare(
      `INSERT INTO transactions (sequence, id, user_id, date, bank_date, posted_date, amount,
         bank_name, clean_name, category_id, type, manual, entered_beside)
       SELECT entry ->> 'sequence', entry ->> 'id', user_id, entry ->> 'date', bank_date,
         entry ->> 'date', amount, bank_name, entry ->> 'name', 'category_other', 'cash', 1,
         entry ->> 'beside'
       FROM transactions WHERE id = ? AND entry NOT NULL RETURNING id`,
    )
    .get(lineId);
  if (entry) takePlaceOf(db, lineId, entry['id'] as string);
}

/**
 * Moves manual transactions from one account to another. If the other account's bank has delivered
 * the same transaction, the bank's transaction replaces the manual one.
 */
export function moveManualTransactions(db: DatabaseSync, fromId: string, toId: string): void {
  replaceByBank(db, toId, 0, fromId);
  db.prepare('UPDATE transactions SET account_id = ? WHERE account_id = ?').run(toId, fromId);
}
