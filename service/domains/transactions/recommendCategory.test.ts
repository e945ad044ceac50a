/*
 * Tests recommendCategory on one user's Starbucks transactions, first with mixed categories and
 * then with none left to suggest.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { recommendCategory } from './recommendCategory.ts';
import { findTransaction } from './rows.ts';

const { db, contextOf } = openTestHousehold('2027-03-31');
const context = contextOf('sam');

const uncategorize = (condition: string) =>
  db.prepare(`UPDATE transactions SET category_id = 'category_other' WHERE ${condition}`).run();

test('the most common category of similar transactions is suggested, or none if all are uncategorized', () => {
  const { id } = db
    .prepare(`SELECT id FROM transactions WHERE user_id = 'user_sam' AND clean_name = 'Starbucks'`)
    .get() as { id: string };
  // Reads the row again on each call, so that it reflects the updates in between.
  const recommend = () => recommendCategory(findTransaction(context, id)!, undefined, context);

  uncategorize(`id = '${id}'`);
  // Gives the newest of the other transactions a different category. A recommendation that
  // followed the latest transaction instead of the most common category would fail here.
  db.exec(`UPDATE transactions SET category_id = 'category_auto_transport' WHERE id =
    (SELECT id FROM transactions WHERE clean_name = 'Starbucks' AND id <> '${id}'
     ORDER BY date DESC, sequence DESC)`);
  assert.equal(recommend()?.label, 'Dining & Drinks');
  uncategorize(`clean_name = 'Starbucks'`);
  assert.equal(recommend(), null);
});
