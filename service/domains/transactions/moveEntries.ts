import type { DatabaseSync } from 'node:sqlite';

/** A purchase may have been entered for another day than its bank's. */
const DAYS_APART = 3;

interface Entry {
  id: string;
  amount: number;
  date: string;
  /** Null where its account tells enough. */
  name: string | null;
}

/** What banks deliver from now on has higher numbers. */
export const latestSequence = (db: DatabaseSync): number =>
  Number(db.prepare('SELECT max(sequence) AS latest FROM transactions').get()!['latest']);

/** Of no account, it may be any purchase: only from before the bank was linked, and by its name. */
const IS_OF_NO_ACCOUNT = `account_id IS NULL AND :enteredOn = :accountId
  AND user_id = (SELECT user_id FROM accounts WHERE id = :accountId)
  AND NOT EXISTS (SELECT 1 FROM json_each(entered_beside)
    WHERE value = (SELECT master_account_id FROM accounts WHERE id = :accountId))`;

/**
 * What was entered by hand gives way to what the bank delivers itself, one for one. That takes over
 * what the user has made of the entry. Lines up to `known` were there when the user entered theirs.
 */
export function giveWayToBank(
  db: DatabaseSync,
  accountId: string,
  known = 0,
  enteredOn = accountId,
): void {
  const entries = db
    .prepare(
      `SELECT id, amount, date, iif(account_id IS NULL, clean_name, NULL) AS name FROM transactions
       WHERE (account_id = :enteredOn OR ${IS_OF_NO_ACCOUNT}) AND manual = 1 AND split_parent_id IS NULL
         AND date >= (SELECT date(min(bank_date), '-${DAYS_APART} days') FROM transactions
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
           AND (:name IS NULL OR :name COLLATE NOCASE IN (clean_name, custom_name, bank_name))
           AND abs(julianday(bank_date) - julianday(:date)) <= ${DAYS_APART}
           AND id NOT IN (SELECT value FROM json_each(:taken))
         ORDER BY abs(julianday(bank_date) - julianday(:date)), sequence`,
      )
      .get({ accountId, ...purchase, known, taken: JSON.stringify(taken) })?.['id'] as
      string | undefined;
    if (own === undefined) continue;
    taken.push(own);
    db.prepare(
      `UPDATE transactions AS own SET
         category_id = iif(entry.category_id = 'category_other', own.category_id, entry.category_id),
         former_category_id = coalesce(own.former_category_id,
           iif(entry.former_category_id IS NULL, NULL, own.category_id)),
         custom_name = coalesce(entry.custom_name, own.custom_name),
         note = coalesce(entry.note, own.note),
         subscription_id = coalesce(own.subscription_id, entry.subscription_id),
         ignored_from = coalesce(entry.ignored_from, own.ignored_from),
         tax_deductible = max(entry.tax_deductible, own.tax_deductible),
         hidden = own.hidden | (entry.hidden & 1)
       FROM transactions AS entry WHERE entry.id = ? AND own.id = ?`,
    ).run(entry, own);
    db.prepare('UPDATE transactions SET split_parent_id = ? WHERE split_parent_id = ?').run(
      own,
      entry,
    );
    db.prepare(
      'UPDATE OR IGNORE transaction_tags SET transaction_id = ? WHERE transaction_id = ?',
    ).run(own, entry);
    db.prepare('UPDATE transaction_overrides SET transaction_id = ? WHERE transaction_id = ?').run(
      own,
      entry,
    );
    db.prepare('DELETE FROM transactions WHERE id = ?').run(entry);
  }
}

/** Moves what was entered on one account to another, where its bank doesn't have it. */
export function moveEntries(db: DatabaseSync, fromId: string, toId: string): void {
  giveWayToBank(db, toId, 0, fromId);
  db.prepare('UPDATE transactions SET account_id = ? WHERE account_id = ?').run(toId, fromId);
}
