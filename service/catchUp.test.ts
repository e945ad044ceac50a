import assert from 'node:assert/strict';
import { test } from 'node:test';
import { catchUpAll } from './catchUp.ts';
import { openTestHousehold } from './testHousehold.ts';

test('the days of all who have used the app pass by themselves, and mails leave on theirs', async (t) => {
  const { db, as, addUser, contextOf, mail, moveTo } = openTestHousehold('2027-03-20');
  const trial = { service_name: 'Reading Room', amount: 1299, frequency: 12 };
  const addTrial = (name: string) =>
    (name === 'sam' ? as(name) : addUser(name)).ask(
      'mutation ($input: AddTrialInput!) { addTrial(input: $input) { __typename } }',
      { input: { ...trial, reminder_date: '2027-04-05' } },
    );
  for (const name of ['sam', 'ada', 'bo']) await addTrial(name);
  // A day that fails is nobody else's matter.
  db.exec("UPDATE households SET state = 'unreadable' WHERE user_id = 'user_sam'");
  t.mock.method(console, 'error', () => undefined);

  const left: string[] = [];
  for (let day = 21; day <= 36; day += 1) {
    moveTo(day > 31 ? `2027-04-${String(day - 31).padStart(2, '0')}` : `2027-03-${day}`);
    const sent = mail.length;
    Array.from(catchUpAll(contextOf(null)));
    left.push(...mail.slice(sent).map(({ to, subject }) => `${day}: ${to} ${subject}`));
  }
  assert.deepEqual(left, [
    '33: ada@example.com Your Reading Room trial ends on April 5',
    '33: bo@example.com Your Reading Room trial ends on April 5',
  ]);
});
