/*
 * Creates two sample users for debugging: an admin with bank data, learning events and completed
 * dashboard steps, and a tester who only gets the test-user flag.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { STEPS } from '../dashboard/journeyLevels.ts';

/**
 * Goes back seven months and then to the first day: 2027-03-15 gives 2026-08-15 and then
 * 2026-08-01.
 */
const since = (today: string) => startOfMonth(addMonths(today, -7));

/**
 * The `samples.ts` files of the domains `budget`, `credit` and `goals` add the rest of the admin’s
 * data.
 */
function makeAdmin({ db, userId, today }: UserDay): void {
  db.prepare('UPDATE users SET is_admin = 1 WHERE id = ?').run(userId);
  const plan = { kind: 'measured', busyness: 0.6 } as const;
  createBankCustomer(db, { id: 'admin', userId, plan, from: since(today), today });

  const lastWeek = `${addDays(today, -7)}T15:00:00.000Z`;
  const addEvent = db.prepare('INSERT INTO learning_events VALUES (?, ?, ?, NULL, NULL, ?)');
  // Two articles with two event types each make four rows, all with the same time a week ago.
  for (const article of ['finEd_first-budget', 'finEd_minimum-payments']) {
    for (const type of ['viewed', 'completed']) addEvent.run(userId, article, type, lastWeek);
  }
  const addMark = db.prepare(
    `INSERT INTO dismissibles (id, user_id, step_name, outcome, platform, marked_at)
     VALUES (?, ?, ?, 'completed', 'android', ?)`,
  );
  // The id contains the step's mark, so the two rows get different ids if their marks differ.
  for (const { mark } of [STEPS.cancel_subscriptions, STEPS.lower_bills]) {
    addMark.run(`dismissible_admin_${mark}`, userId, mark, lastWeek);
  }
}

export default {
  users: {
    admin: {
      name: 'Adele Minter',
      since,
      make: makeAdmin,
    },
    tester: {
      name: 'Tess Turner',
      // `void` discards the result of `run`, so the function returns nothing.
      make: ({ db, userId }) =>
        void db.prepare('UPDATE users SET is_test_user = 1 WHERE id = ?').run(userId),
    },
  },
} satisfies Samples;
