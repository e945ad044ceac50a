import { randomUUID } from 'node:crypto';
import type { DatabaseSync, SQLInputValue } from 'node:sqlite';

/** The fields of a transaction that a user can change. `tags` replaces the whole set of tag ids. */
export interface TransactionChanges {
  custom_name?: string | null;
  date?: string;
  category_id?: string;
  ignored_from?: string | null;
  tax_deductible?: number;
  subscription_id?: number | null;
  tags?: string[];
}

/** SQL condition for transactions whose `field` the user has set manually. */
export const isSetByHand = (field: keyof TransactionChanges): string =>
  `EXISTS (SELECT 1 FROM transaction_overrides
     WHERE transaction_id = transactions.id AND instr(before, '"${field}"'))`;

/** SQL condition for transactions whose `field` the user has set, manually or by a rule. */
export const isSetByUser = (field: keyof TransactionChanges): string =>
  `(${isSetByHand(field)}
    OR EXISTS (SELECT 1 FROM rule_effects
      WHERE transaction_id = transactions.id AND field = '${field}'))`;

type Value = SQLInputValue | string[];

function tagsOf(db: DatabaseSync, transactionId: string): string[] {
  return db
    .prepare('SELECT tag_id FROM transaction_tags WHERE transaction_id = ? ORDER BY tag_id')
    .all(transactionId)
    .map((row) => row['tag_id'] as string);
}

function setTags(db: DatabaseSync, transactionId: string, tags: string[]): void {
  db.prepare(
    `DELETE FROM transaction_tags
     WHERE transaction_id = ? AND tag_id NOT IN (SELECT value FROM json_each(?))`,
  ).run(transactionId, JSON.stringify(tags));
  const insert = db.prepare(
    `INSERT OR IGNORE INTO transaction_tags (transaction_id, tag_id, applied_at)
     SELECT ?, id, ? FROM tags WHERE id = ?`,
  );
  for (const tag of tags) insert.run(transactionId, new Date().toISOString(), tag);
}

function write(db: DatabaseSync, transactionId: string, name: string, value: Value): void {
  if (name === 'tags') setTags(db, transactionId, value as string[]);
  else {
    db.prepare(`UPDATE transactions SET ${name} = ? WHERE id = ?`).run(
      value as SQLInputValue,
      transactionId,
    );
  }
}

function read(db: DatabaseSync, transactionId: string, name: string): Value {
  if (name === 'tags') return tagsOf(db, transactionId);
  return db.prepare(`SELECT ${name} AS value FROM transactions WHERE id = ?`).get(transactionId)![
    'value'
  ] as SQLInputValue;
}

/** Changes transactions, and returns the ids that `undoOverrides` needs to undo the changes. */
export function overrideTransactions(
  db: DatabaseSync,
  userId: string,
  ids: string[],
  changes: TransactionChanges,
  batch: string = randomUUID(),
): string[] {
  const insert = db.prepare(
    `INSERT INTO transaction_overrides (id, user_id, transaction_id, batch, before)
     VALUES (?, ?, ?, ?, ?)`,
  );
  return ids.map((transactionId) => {
    const before = Object.entries(changes).map(([name, value]) => {
      const old = read(db, transactionId, name);
      write(db, transactionId, name, value as Value);
      return [name, old, read(db, transactionId, name)];
    });
    const id = `override_${randomUUID()}`;
    insert.run(id, userId, transactionId, batch, JSON.stringify(before));
    return id;
  });
}

/**
 * Sets the category that the user has chosen. If the transaction already has this category, no
 * choice is recorded, so a bill can still change it.
 */
export function setUserCategory(db: DatabaseSync, id: string, category: string): void {
  const row = db.prepare('SELECT user_id, category_id FROM transactions WHERE id = ?').get(id)!;
  if (row['category_id'] !== category)
    overrideTransactions(db, row['user_id'] as string, [id], { category_id: category });
}

function changesOf(db: DatabaseSync, row: Record<string, unknown>) {
  const changes = JSON.parse(row['before'] as string) as [string, Value, Value][];
  return changes.map(([name, before, after]) => {
    const now = read(db, row['transaction_id'] as string, name);
    return { name, before, holds: JSON.stringify(now) === JSON.stringify(after) };
  });
}

/**
 * Returns whether the changes with these ids are still in effect. Ignores changes to transactions
 * that were deleted.
 */
export function stillHold(db: DatabaseSync, ids: string[]): boolean {
  const rows = db
    .prepare('SELECT * FROM transaction_overrides WHERE id IN (SELECT value FROM json_each(?))')
    .all(JSON.stringify(ids));
  return rows.length > 0 && rows.every((row) => changesOf(db, row).every(({ holds }) => holds));
}

/**
 * Undoes changes to transactions. A field that was changed again since keeps its value. Returns the
 * ids of the transactions.
 */
export function undoOverrides(
  db: DatabaseSync,
  userId: string,
  { ids, batch }: { ids?: string[]; batch?: string },
): string[] {
  const rows = db
    .prepare(
      `SELECT * FROM transaction_overrides WHERE user_id = ?
         AND (batch = ? OR id IN (SELECT value FROM json_each(?))) ORDER BY rowid DESC`,
    )
    .all(userId, batch ?? '', JSON.stringify(ids ?? []));
  for (const row of rows) {
    const transactionId = row['transaction_id'] as string;
    for (const { name, before, holds } of changesOf(db, row))
      if (holds) write(db, transactionId, name, before);
    db.prepare('DELETE FROM transaction_overrides WHERE id = ?').run(row['id']!);
  }
  return [...new Set(rows.map((row) => row['transaction_id'] as string))];
}
