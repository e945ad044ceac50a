import type { DatabaseSync } from 'node:sqlite';
import { isSetByUser } from './overrides.ts';

const IS_LEFT = `id IN (SELECT value FROM json_each(:ids)) AND NOT ${isSetByUser('category_id')}`;

/**
 * Files transactions where their bill or payer is. What the user or a rule has filed stays; the rest
 * remembers where it was. Answers the ids of those that moved.
 */
export const fileAlong = (db: DatabaseSync, ids: string[], category: string): string[] =>
  db
    .prepare(
      `UPDATE transactions SET category_id = :category,
         former_category_id = coalesce(former_category_id, category_id)
       WHERE ${IS_LEFT} AND category_id <> :category RETURNING id`,
    )
    .all({ ids: JSON.stringify(ids), category })
    .map((row) => row['id'] as string);

/** Back to where they were. What was filed anew meanwhile stays. */
export const fileBack = (db: DatabaseSync, ids: string[]): void =>
  void db
    .prepare(
      `UPDATE transactions SET category_id = former_category_id, former_category_id = NULL
       WHERE ${IS_LEFT} AND former_category_id IS NOT NULL`,
    )
    .run({ ids: JSON.stringify(ids) });
