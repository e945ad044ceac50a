/*
 * Checks that three spending totals leave out transactions that are ignored everywhere, but count
 * those ignored only in the budget unless the filter excludes them too.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { sumTransactions } from './transactionSums.ts';

const { db, addUser, contextOf } = openTestHousehold('2027-03-31');
addUser('ada');
const insert = db.prepare(
  `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
     category_id, type, ignored_from)
   VALUES (?1, 'user_ada', '2027-03-30', '2027-03-30', ?2, 'SHOP', 'Shop', 'category_groceries',
     'purchase', ?3)`,
);
// The amounts 1, 20 and 300 give a different sum for each combination, so a wrong total shows
// which rows were counted. Here 1 + 20 = 21, while 321 would include the ignored one.
insert.run('transaction_counted', 1, null);
insert.run('transaction_not_budgeted', 20, 'budget');
insert.run('transaction_ignored', 300, 'everything');

for (const metaCategory of [
  'spent',
  'spentExcludeBillsAndUtilities',
  'spentExcludeSubscriptions',
] as const) {
  test(`the total "${metaCategory}" leaves out transactions that are ignored everywhere`, () => {
    const context = contextOf('ada');
    assert.equal(sumTransactions(context, { metaCategory }), 21);
    assert.equal(sumTransactions(context, { metaCategory, excludeIgnoredFrom: ['budget'] }), 1);
  });
}
