/*
 * Stores the standard categories and adds one custom category for the sample user `sam`. The index
 * of a standard category in its list becomes its position, which decides the order in which
 * categories are listed.
 */
import type { DatabaseSync } from 'node:sqlite';
import type { Samples, UserDay } from '../../domain.ts';
import { colorFamily } from '../../support/colors.ts';
import { STANDARD_CATEGORIES } from './standardCategories.ts';

function catalog(db: DatabaseSync): void {
  // `OR IGNORE` keeps rows that already exist, so a second run doesn't fail, but it doesn't update
  // a changed label or color either.
  const category = db.prepare(
    `INSERT OR IGNORE INTO categories (id, label, icon_key, type, category_type, base, light, faded,
       position) VALUES (?, ?, ?, 'default', ?, ?, ?, ?, ?)`,
  );
  STANDARD_CATEGORIES.forEach(({ id, key, label, categoryType, base, light, faded }, index) => {
    category.run(id, label, key, categoryType, base, light, faded, index);
  });
}

function sam({ db, userId }: UserDay): void {
  const sports = colorFamily('#9CBD16');
  db.prepare(
    `INSERT INTO categories (id, user_id, label, icon_key, type, category_type, base, light, faded,
       position) VALUES ('category_sam_sports', ?, 'Kids'' Sports', 'basketball', 'custom',
       'expense', ?, ?, ?, 100)`,
  ).run(userId, sports.base, sports.light, sports.faded);
}

export default { catalog, additions: { sam } } satisfies Samples;
