import type { DatabaseSync } from 'node:sqlite';
import { isSetByHand, isSetByUser } from './overrides.ts';

const IS_MEANT = 'id IN (SELECT value FROM json_each(:ids))';
const IS_LEFT = `NOT ${isSetByUser('category_id')}`;

/**
 * Files transactions where their bill or payer is. What the user or a rule has filed stays; the rest
 * remembers where it was. Answers the ids of those that moved.
 */
export const fileAlong = (db: DatabaseSync, ids: string[], category: string): string[] =>
  db
    .prepare(
      `UPDATE transactions SET category_id = :category,
         former_category_id = coalesce(former_category_id, category_id)
       WHERE ${IS_MEANT} AND ${IS_LEFT} AND category_id <> :category RETURNING id`,
    )
    .all({ ids: JSON.stringify(ids), category })
    .map((row) => row['id'] as string);

/** Back to where they were. What was filed anew meanwhile stays; a rule gives it back in its time. */
export function fileBack(db: DatabaseSync, ids: string[]): void {
  const these = { ids: JSON.stringify(ids) };
  db.prepare(
    `UPDATE rule_effects SET original = former_category_id FROM transactions
     WHERE transaction_id = id AND ${IS_MEANT} AND former_category_id IS NOT NULL
       AND field = 'category_id' AND NOT ${isSetByHand('category_id')}`,
  ).run(these);
  db.prepare(
    `UPDATE transactions SET category_id = iif(${IS_LEFT}, former_category_id, category_id),
       former_category_id = NULL
     WHERE ${IS_MEANT} AND former_category_id IS NOT NULL`,
  ).run(these);
}

/** Payments are filed with their bill; what pays none any more goes back. */
export function fileWithBill(db: DatabaseSync, ids: string[], bill: number | null): void {
  const row = db.prepare('SELECT category_id FROM subscriptions WHERE id = ?').get(bill);
  if (row?.['category_id']) fileAlong(db, ids, row['category_id'] as string);
  else fileBack(db, ids);
}
