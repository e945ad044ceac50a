import type { DatabaseSync } from 'node:sqlite';
import type { TransactionChanges } from './overrides.ts';

const SHOWN: Record<string, (row: string) => string> = {
  custom_name: (row) => `coalesce(${row}.custom_name, ${row}.clean_name)`,
  tags: (row) => `(SELECT group_concat(tag_id) FROM
    (SELECT tag_id FROM transaction_tags WHERE transaction_id = ${row}.id ORDER BY tag_id))`,
};

/**
 * Adds the parts of split transactions to `ids`. A phone that has not loaded a split sends only the
 * id of the whole transaction. Leaves out parts that already have a different value, so that it is
 * not overwritten.
 */
export function withParts(
  db: DatabaseSync,
  ids: string[],
  changes: TransactionChanges | { note: string | null },
): string[] {
  const isAlike = Object.keys(changes).map((field) => {
    const shown = SHOWN[field] ?? ((row) => `${row}.${field}`);
    return `${shown('part')} IS ${shown('whole')}`;
  });
  const parts = db
    .prepare(
      `SELECT part.id FROM transactions whole JOIN transactions part ON part.split_parent_id = whole.id
       WHERE whole.id IN (SELECT value FROM json_each(?)) AND ${isAlike.join(' AND ')}`,
    )
    .all(JSON.stringify(ids));
  return [...new Set([...ids, ...parts.map((row) => row['id'] as string)])];
}
