/*
 * Creates three tags for the sample user and attaches them to existing transactions by category.
 * The tags are inserted first, since `transaction_tags` refers to them, and the ids written out
 * below must match the keys in `TAGS`.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { addMonths } from '../../support/days.ts';
import { categoryId } from '../categories/standardCategories.ts';

const TAGS = [
  { key: 'vacation', name: 'Vacation', color: '#149CD6' },
  { key: 'kids', name: 'Kids', color: '#DE7412' },
  { key: 'home-project', name: 'Home Project', color: '#3FB24B' },
];

function sam({ db, userId, today }: UserDay): void {
  const at = `${addMonths(today, -14)}T18:00:00.000Z`;
  const insertTag = db.prepare(
    'INSERT INTO tags (id, user_id, name, color, created_at) VALUES (?, ?, ?, ?, ?)',
  );
  for (const { key, name, color } of TAGS) insertTag.run(`tag_sam_${key}`, userId, name, color, at);
  // Each tag is dated on the day of the purchase, so that some tags count as recently used.
  const applyTag = db.prepare(
    `INSERT INTO transaction_tags (transaction_id, tag_id, applied_at)
     SELECT id, ?, date || 'T12:00:00.000Z' FROM transactions
     WHERE user_id = ? AND category_id = ? AND amount >= ?`,
  );
  applyTag.run('tag_sam_vacation', userId, categoryId('travel_vacation'), 0);
  applyTag.run('tag_sam_kids', userId, categoryId('family_care'), 0);
  // Only amounts of at least 8000 get this tag: 7999 stays untagged.
  applyTag.run('tag_sam_home-project', userId, categoryId('home_housing'), 8000);
  // Has to follow the insert above, because it takes the tag off again where the payment belongs
  // to a subscription.
  db.prepare(
    `DELETE FROM transaction_tags WHERE tag_id = 'tag_sam_home-project' AND transaction_id IN
       (SELECT id FROM transactions WHERE user_id = ? AND subscription_id IS NOT NULL)`,
  ).run(userId);
}

export default { additions: { sam } } satisfies Samples;
