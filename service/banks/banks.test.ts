/*
 * Checks the rows that the simulated banks leave in the database, on fixed dates and on the real
 * current day. `openWith` opens a household on a given day and loads its users, and `assertSound`
 * then compares balances, card payments and months with the transactions. Later tests change
 * stored rows, move to a later day and load the users again, because loading a user brings their
 * data up to that day.
 */
import assert from 'node:assert/strict';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { DatabaseSync } from 'node:sqlite';
import { test } from 'node:test';
import { DateTime, Settings } from 'luxon';
import { addDays, addMonths, startOfMonth } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';

/**
 * The fixed dates include a leap day and the clock changes of 2027 in the United States. `today`
 * is read once, when the module loads.
 */
const DAYS = {
  today: DateTime.local().toISODate(),
  'a 31st': '2027-01-31',
  'New Year': '2027-01-01',
  '29 February': '2028-02-29',
  'the day clocks go forward': '2027-03-14',
  'the day clocks go back': '2027-11-07',
};

function openWith(today: string, users: string[], path?: string): DatabaseSync {
  const { db, contextOf } = openTestHousehold(today, path);
  for (const user of users) contextOf(user);
  return db;
}

/**
 * Finds days on which the change of an account's balance is not the sum of its transactions.
 * Ignores balances that the user entered.
 */
function unexplainedBalances(db: DatabaseSync): unknown[] {
  // An account's first balance has no earlier one, so `change` is null and the row is skipped.
  // Positive amounts are money spent: a purchase of 500 must change a cash balance by -500 and a
  // credit balance by +500. A day without transactions counts as 0. Split parts are left out,
  // because they would count the same money twice.
  return db
    .prepare(
      `WITH moves AS (
         SELECT account_id, date, balance,
           balance - lag(balance) OVER (PARTITION BY account_id ORDER BY date) AS change
         FROM account_balances WHERE source IS NULL),
       sums AS MATERIALIZED (
         SELECT account_id, bank_date AS date, sum(amount) AS total FROM transactions
           WHERE split_parent_id IS NULL GROUP BY 1, 2)
       SELECT accounts.id, moves.date, change FROM moves
       JOIN accounts ON accounts.id = moves.account_id
       LEFT JOIN sums ON sums.account_id = moves.account_id AND sums.date = moves.date
       WHERE category <> 'investment' AND change IS NOT NULL
         AND change <> iif(category IN ('credit', 'loan'), 1, -1) * coalesce(total, 0)`,
    )
    .all();
}

/**
 * Finds card payments that are missing in the card's own account, although the connection to its
 * bank works.
 */
function loosePayments(db: DatabaseSync): unknown[] {
  // A payment of 5000 counts as received only if its paired row is in the card's account, on the
  // same date, with -5000. Otherwise the left join leaves `received.id` null.
  return db
    .prepare(
      `SELECT paid.id FROM transactions AS paid
       JOIN subscriptions ON subscriptions.id = paid.subscription_id
       JOIN accounts ON accounts.id = liability_account_id
       JOIN master_accounts ON master_accounts.id = master_account_id AND meta_status = 'ok'
       LEFT JOIN transactions AS received ON received.id = paid.paired_id
         AND received.account_id = accounts.id AND received.amount = -paid.amount
         AND received.date = paid.date
       WHERE received.id IS NULL`,
    )
    .all();
}

/**
 * Needs the user `sam` in the database, because the monthly check reads only `user_sam`.
 */
function assertSound(db: DatabaseSync, today: string): void {
  assert.deepEqual(unexplainedBalances(db), []);
  assert.deepEqual(loosePayments(db), []);
  // The balance stored on an account must equal its newest daily balance. An account without daily
  // balances compares with null and is not reported.
  const stale = db
    .prepare(
      `SELECT id FROM accounts WHERE balance <> (SELECT balance FROM account_balances
         WHERE account_id = accounts.id ORDER BY date DESC LIMIT 1)`,
    )
    .all();
  assert.deepEqual(stale, []);
  const months = new Map(
    db
      .prepare(
        `SELECT substr(date, 1, 7) AS month, sum(iif(category_type = 'expense', amount, 0)) AS spent,
           -sum(iif(category_type = 'earning', amount, 0)) AS earned
         FROM transactions JOIN categories ON categories.id = category_id
         WHERE transactions.user_id = 'user_sam' GROUP BY 1`,
      )
      .all()
      .map((row) => [row['month'], row]),
  );
  // Checks 15 months, including the current one. From 2027-01-31, a count of 14 gives 2025-11-01,
  // and so the key `2025-11`. Going back from the first of the month avoids days that a shorter
  // month lacks.
  for (let count = 0; count <= 14; count += 1) {
    const month = months.get(addMonths(startOfMonth(today), -count).slice(0, 7));
    assert.ok(
      month && Number(month['spent']) > 0 && Number(month['earned']) > 0,
      `${count} months ago`,
    );
  }
}

const countOf = (db: DatabaseSync, userId: string) =>
  db.prepare('SELECT count(*) AS count FROM transactions WHERE user_id = ?').get(userId)!['count'];

for (const [name, today] of Object.entries(DAYS)) {
  test(`the balances of all sample users match their transactions on this day: ${name}`, (context) => {
    const start = performance.now();
    const db = openWith(today, ['sam', 'new', 'waiting', 'banks', 'thousand', 'twentythousand']);
    context.diagnostic(`made in ${Math.round(performance.now() - start)} ms`);
    assertSound(db, today);
    assert.ok(Number(countOf(db, 'user_sam')) >= 2000);
    assert.deepEqual(
      ['user_new', 'user_waiting', 'user_thousand', 'user_twentythousand'].map((id) =>
        countOf(db, id),
      ),
      [0, 0, 1000, 20_000],
    );
    db.close();
  });
}

test('creating the sample data twice on the same day gives the same rows', () => {
  const tables = [
    'accounts',
    'account_balances',
    'subscriptions',
    'transactions',
    'transaction_tags',
  ];
  // Each round builds its own database. Whole rows are compared in the order they are read, so
  // generated ids must match too.
  const [first, second] = [1, 2].map(() => {
    const db = openWith('2027-05-31', ['sam', 'banks', 'thousand']);
    const rows = tables.map((table) => db.prepare(`SELECT * FROM ${table}`).all());
    db.close();
    return JSON.stringify(rows);
  });
  assert.ok(first === second);
});

test('adding the transactions of the past 45 days does not undo the user’s changes', () => {
  // The data must be in a file to outlast `close`, so that the next `openWith` can continue it.
  const path = join(mkdtempSync(join(tmpdir(), 'household-')), 'data.sqlite');
  const made = '2027-01-20';
  const db = openWith(made, ['sam', 'banks', 'thousand'], path);
  const [renamed, moved] = db
    .prepare(
      `SELECT id FROM transactions WHERE user_id = 'user_sam' ORDER BY sequence DESC LIMIT 2`,
    )
    .all()
    .map((row) => row['id'] as string);
  db.prepare(`UPDATE transactions SET custom_name = 'Mine' WHERE id = ?`).run(renamed!);
  // Only `date` changes. The balance check sums by `bank_date`, so it must still pass.
  db.prepare('UPDATE transactions SET date = ? WHERE id = ?').run('2026-12-24', moved!);
  db.exec(`UPDATE subscriptions SET active = 0 WHERE plan_key = 'netflix'`);
  db.exec(`DELETE FROM master_accounts WHERE id = 'connection_sam_summit'`);
  db.close();

  const later = addDays(made, 45);
  const reopened = openWith(later, ['sam', 'banks', 'thousand'], path);
  assertSound(reopened, later);
  const read = (id: string) => reopened.prepare('SELECT * FROM transactions WHERE id = ?').get(id)!;
  assert.equal(read(renamed!)['custom_name'], 'Mine');
  assert.equal(read(moved!)['date'], '2026-12-24');
  const since = (condition: string) =>
    reopened
      .prepare(`SELECT count(*) AS count FROM transactions WHERE date > ? AND ${condition}`)
      .get(made)!['count'];
  assert.ok(Number(since(`user_id = 'user_sam'`)) > 150);
  // The bill was made inactive on 2027-01-20, so later days must not charge it.
  assert.equal(since(`user_id = 'user_sam' AND service_id = 'service_netflix'`), 0);
  assert.equal(since(`pending = 1 AND posted_date <= '${later}'`), 0);

  const total = countOf(reopened, 'user_sam');
  reopened.close();
  // Opening again on the same day must add nothing, because these days are already simulated.
  const again = openWith(later, ['sam', 'banks', 'thousand'], path);
  assert.equal(countOf(again, 'user_sam'), total);
  again.close();
});

test('the last payment of a loan is only what is still owed, and then its bill ends', () => {
  const { db, contextOf, moveTo } = openTestHousehold('2027-01-20');
  contextOf('sam');
  // The simulation continues from this saved state, so the loan has 30,000 cents left: 23,414 are
  // paid off in January and the other 6,586 in February.
  db.exec(`UPDATE bank_customers SET state = json_set(state, '$.balances.student_loan', 30000)`);
  // Five months pass in one step, so the lists below would also show payments made after the loan
  // was paid off.
  moveTo('2027-06-20T12:00');
  contextOf('sam');
  const payments = (where: string) =>
    db
      .prepare(`SELECT date, amount FROM transactions WHERE date > '2027-01-20' AND ${where}`)
      .all()
      .map(({ date, amount }) => [date, amount]);
  assert.deepEqual(payments(`account_id = 'account_sam_student_loan'`), [
    ['2027-01-22', -23_414],
    ['2027-02-22', -6_586],
  ]);
  // In both months, checking pays 5,227 more than the loan's balance falls: 28,641 - 23,414 and
  // 11,813 - 6,586.
  assert.deepEqual(payments(`clean_name = 'Edwell Student Loans'`), [
    ['2027-01-22', 28_641],
    ['2027-02-22', 11_813],
  ]);
  const read = (what: string) => Object.values(db.prepare(`SELECT ${what}`).get()!);
  assert.deepEqual(read(`balance FROM accounts WHERE id = 'account_sam_student_loan'`), [0]);
  assert.deepEqual(read(`active, end_date FROM subscriptions WHERE plan_key = 'student_payment'`), [
    0,
    '2027-02-22',
  ]);
  db.close();
});

test('in any time zone, the last sync of a bank is in the past, but less than a day ago', (t) => {
  // Luxon's default zone is global, so it would otherwise stay changed for later tests.
  t.after(() => void (Settings.defaultZone = 'system'));
  for (const [serviceZone, phoneZone] of [
    ['Pacific/Auckland', null],
    ['America/Los_Angeles', null],
    ['America/Los_Angeles', 'Pacific/Auckland'],
  ] as const) {
    Settings.defaultZone = serviceZone;
    const zone = phoneZone ?? serviceZone;
    const { db, contextOf, moveTo } = openTestHousehold('2026-12-31');
    db.prepare('UPDATE users SET time_zone = ?').run(phoneZone);
    // Just after midnight, dates in two zones easily differ. In the third case, 2027-01-01T00:30
    // in Auckland is 03:30 on 2026-12-31 in Los Angeles, so the service's own date is a day
    // behind. The second time also makes existing data move on by a day.
    for (const time of ['2026-12-31T00:30', '2027-01-01T00:30']) {
      const now = DateTime.fromISO(time, { zone });
      moveTo(now.toISO()!);
      contextOf('sam');
      const newest = db
        .prepare(`SELECT max(last_fetch) AS time FROM master_accounts WHERE user_id = 'user_sam'`)
        .get()!['time'] as string;
      const hours = now.diff(DateTime.fromISO(newest)).as('hours');
      assert.ok(hours > 0 && hours < 24, `${zone}, ${time}: ${hours} hours ago`);
    }
    db.close();
  }
});
