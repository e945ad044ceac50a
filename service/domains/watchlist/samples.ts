/*
 * Fills sam's watch list with five sample items: three categories, a merchant and a tag. The
 * positions 0 to 4 set the order in which the list is read.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { serviceId } from '../services/merchants.ts';

function sam({ db, userId }: UserDay): void {
  const watch = db.prepare(
    `INSERT INTO watch_list_items (id, user_id, kind, target_id, position) VALUES (?, ?, ?, ?, ?)`,
  );
  watch.run('watch_sam_1', userId, 'category', categoryId('dining_drinks'), 0);
  watch.run('watch_sam_2', userId, 'category', categoryId('groceries'), 1);
  watch.run('watch_sam_3', userId, 'service', serviceId('amazon'), 2);
  // Written out in full, so it must stay equal to the id of the tag's own row.
  watch.run('watch_sam_4', userId, 'tag', 'tag_sam_kids', 3);
  watch.run('watch_sam_5', userId, 'category', categoryId('shopping'), 4);
}

export default { additions: { sam } } satisfies Samples;
