/*
 * Checks which transactions a text search finds when the text may be a name or an amount. One
 * household gets six transactions, and each search runs as its own test against
 * `listTransactions`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { listTransactions } from './listTransactions.ts';

const { db, addUser, contextOf } = openTestHousehold('2027-03-31');
addUser('ada');
const insert = db.prepare(
  `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
     category_id, type)
   VALUES (?1, 'user_ada', '2027-03-30', '2027-03-30', ?2, ?1, ?1, 'category_groceries',
     'purchase')`,
);
// The amounts are near misses of each other: Baker costs 8.40 and Rent 1,840.00, so both contain
// the digits 84 but must not match it. Bus 84 can match by its name only.
for (const [name, cents] of Object.entries({
  Grocer: 8400,
  Garage: 8499,
  Refund: -8412,
  Rent: 184_000,
  'Bus 84': 250,
  Baker: 840,
})) {
  insert.run(name, cents);
}

for (const [search, found] of Object.entries({
  84: ['Bus 84', 'Garage', 'Grocer', 'Refund'],
  $84: ['Garage', 'Grocer', 'Refund'],
  '84.': ['Garage', 'Grocer', 'Refund'],
  '84.1': ['Refund'],
  '$84.00': ['Grocer'],
  '1,840': ['Rent'],
  '$1840.00': ['Rent'],
  '84 bus': [],
})) {
  test(`a search for "${search}" finds ${found.join(', ') || 'nothing'}`, () => {
    const rows = listTransactions(contextOf('ada'), { query: search });
    // Sorting makes the result independent of the list's order, so the expected names must be
    // alphabetical.
    assert.deepEqual(rows.map(({ clean_name }) => clean_name).sort(), found);
  });
}
