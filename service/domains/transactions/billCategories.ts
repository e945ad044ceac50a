import type { DatabaseSync } from 'node:sqlite';
import { isSetByHand, isSetByUser } from './overrides.ts';

const IS_MEANT = 'id IN (SELECT value FROM json_each(:ids))';
const IS_NOT_CHOSEN = `NOT ${isSetByUser('category_id')}`;

/**
 * Gives transactions the category of their bill or payer, unless the user or a rule has set
 * another. Stores the former category. Returns the ids of the changed transactions.
 */
export const applyCategory = (db: DatabaseSync, ids: string[], category: string): string[] =>
  db
    .prepare(
      `UPDATE transactions SET category_id = :category,
         former_category_id = coalesce(former_category_id, category_id)
       WHERE ${IS_MEANT} AND ${IS_NOT_CHOSEN} AND category_id <> :category RETURNING id`,
    )
    .all({ ids: JSON.stringify(ids), category })
    .map((row) => row['id'] as string);

/**
 * Undoes `applyCategory`, but keeps a category that the user or a rule has set. If that rule is
 * deleted later, the former category returns.
 */
export function restoreCategory(db: DatabaseSync, ids: string[]): void {
  const these = { ids: JSON.stringify(ids) };
  db.prepare(
    `UPDATE rule_effects SET original = former_category_id FROM transactions
     WHERE transaction_id = id AND ${IS_MEANT} AND former_category_id IS NOT NULL
       AND field = 'category_id' AND NOT ${isSetByHand('category_id')}`,
  ).run(these);
  db.prepare(
    `UPDATE transactions SET category_id = iif(${IS_NOT_CHOSEN}, former_category_id, category_id),
       former_category_id = NULL
     WHERE ${IS_MEANT} AND former_category_id IS NOT NULL`,
  ).run(these);
}

/**
 * Gives transactions the category of their bill. Without a bill, restores their former category.
 */
export function applyBillCategory(db: DatabaseSync, ids: string[], bill: number | null): void {
  const row = db.prepare('SELECT category_id FROM subscriptions WHERE id = ?').get(bill);
  if (row?.['category_id']) applyCategory(db, ids, row['category_id'] as string);
  else restoreCategory(db, ids);
}
