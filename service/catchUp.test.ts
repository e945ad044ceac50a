/*
 * Checks the work that the service does for users who have not opened the app. The tests move a
 * test household's date or its stored last day, run `catchUpAll` or the `keepCatchingUp` loop, and
 * look at the mail, the stored day or the error log. The last tests let two households share one
 * file, to show that work which is due is done only once.
 */
import assert from 'node:assert/strict';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';
import { catchUpAll } from './catchUp.ts';
import { deleteUser } from './domains/deletion/deleteUser.ts';
import { keepCatchingUp } from './keepCatchingUp.ts';
import { openTestHousehold } from './testHousehold.ts';

test('users get reminders on time without opening the app, even if another user’s data is damaged', async (t) => {
  const { db, as, addUser, contextOf, mail, moveTo } = openTestHousehold('2027-03-20');
  // The line break in the name must not reach the subject of the email, where a space is expected.
  const trial = { service_name: 'Reading\nRoom', amount: 1299, frequency: 12 };
  const addTrial = (name: string) =>
    (name === 'sam' ? as(name) : addUser(name)).ask(
      'mutation ($input: AddTrialInput!) { addTrial(input: $input) { __typename } }',
      { input: { ...trial, reminder_date: '2027-04-05' } },
    );
  for (const name of ['sam', 'ada', 'bo']) await addTrial(name);
  // Makes the simulation of `sam`'s days fail, which must not affect the other users.
  db.exec("UPDATE bank_customers SET state = 'unreadable' WHERE user_id = 'user_sam'");
  t.mock.method(console, 'error', () => undefined);

  const left: string[] = [];
  // Counts on past the end of March, so day 33 is April 2 and day 36 is April 5, the date of the
  // reminder.
  for (let day = 21; day <= 36; day += 1) {
    moveTo(day > 31 ? `2027-04-${String(day - 31).padStart(2, '0')}` : `2027-03-${day}`);
    const sent = mail.length;
    // `catchUpAll` is a generator, so its steps only run when something consumes them. The context
    // has no user, as nobody has opened the app.
    Array.from(catchUpAll(contextOf(null)));
    left.push(...mail.slice(sent).map(({ to, subject }) => `${day}: ${to} ${subject}`));
  }
  // Each intact user gets one email, three days ahead, and the runs on days 34 to 36 do not repeat
  // it.
  assert.deepEqual(left, [
    '33: ada@example.com Your Reading Room trial ends on April 5',
    '33: bo@example.com Your Reading Room trial ends on April 5',
  ]);
});

test('the running service updates users’ data every day', { timeout: 20_000 }, async (t) => {
  const { db, controls, addUser } = openTestHousehold();
  addUser('ada');
  const surroundings = {
    db,
    controls,
    address: 'http://localhost:4000',
    sendMail: () => undefined,
  };
  const stop = new AbortController();
  const days = keepCatchingUp(surroundings, stop.signal, 1);
  const lastDay = () => db.prepare('SELECT last_day FROM lived_days').get()!['last_day'];
  const today = lastDay();
  // The second round shows that the loop continues after its first success, and that it can make
  // up more than one day.
  for (const passed of [1, 2]) {
    db.exec(`UPDATE lived_days SET last_day = date(last_day, '-${passed} day')`);
    // The test's signal ends this wait at the timeout, so a loop that never updates the day cannot
    // hang the run.
    while (lastDay() !== today) await delay(1, undefined, { signal: t.signal });
  }
  stop.abort();
  // Waits for the loop to end, so that an error in it fails this test.
  await days;
});

test('no error is logged if a user deletes their account while the service updates their data', (t) => {
  const { addUser, contextOf, moveTo } = openTestHousehold('2027-03-20');
  for (const name of ['ada', 'bo']) addUser(name);
  const leaving = ['ada', 'bo'].map(contextOf);
  const { mock } = t.mock.method(console, 'error', () => undefined);
  moveTo('2027-03-23');
  const steps = catchUpAll(contextOf(null));
  // Runs only up to the first `yield`, so the deletions below fall in the middle of the pass.
  steps.next();
  leaving.forEach(deleteUser);
  Array.from(steps);
  assert.equal(mock.callCount(), 0);
});

type Home = ReturnType<typeof openTestHousehold>;

/**
 * Maps the subject of each expected email to the SQL that makes it due. The ticket is selected
 * from Sam's existing subscription, so without that subscription no row is inserted and no email
 * follows.
 */
const DUE = {
  'We lowered your Xfinity bill': `INSERT INTO negotiation_tickets
      (id, user_id, subscription_id, is_active, updated_at, status, is_partners, is_first, is_protected, cut_percent, due_at)
    SELECT 'negotiation_1', user_id, id, 1, '', 'in_progress', 0, 0, 0, 35, 1 FROM subscriptions
    WHERE user_id = 'user_sam' AND plan_key = 'xfinity'`,
  'We need more information to cancel Spotify': `INSERT INTO cancellation_tickets
      (id, user_id, subscription_id, status, cancel_method, can_abort, ask_at)
    SELECT 'cancellation_1', user_id, id, 'needs_more_info', 'concierge', 1, 1 FROM subscriptions
    WHERE user_id = 'user_sam' AND plan_key = 'spotify'`,
};

for (const [subject, sql] of Object.entries(DUE)) {
  test(`if two services share a data file, only one of them sends this email: ${subject}`, () => {
    const path = join(mkdtempSync(join(tmpdir(), 'two-services-')), 'household.sqlite');
    // Both households use the same file, but each has its own connection and its own list of mail.
    const [one, other] = [1, 2].map(() => openTestHousehold('2027-03-20', path)) as [Home, Home];
    one.contextOf('sam');
    one.db.exec(sql);
    const exec = one.db.exec.bind(one.db);
    // When the first service begins its transaction, the second one has just done the same work. So
    // the first one must not do it again.
    one.db.exec = (first) => {
      // Restores the real method first, so that only the first call is intercepted and later
      // statements run normally.
      one.db.exec = exec;
      other.contextOf('sam');
      exec(first);
    };
    one.contextOf('sam');
    // Joins both lists, because it does not matter which service sends the email, only that there
    // is exactly one.
    assert.deepEqual(
      [...one.mail, ...other.mail].map((mail) => mail.subject),
      [subject],
    );
  });
}
