/*
 * Builds a sample user whose protection history shows different outcomes: lowered and failed
 * negotiations, one in progress, one voided, outage refunds, cancellations and fee refunds. `make`
 * first creates the bank customer, because `addRecords` then looks up that customer's
 * subscriptions, payments and fees. Dates are counted back from `today`, so the history stays
 * recent whenever the sample is made.
 */
import { timeOn } from '../../context.ts';
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';

/**
 * Starts the history on the first day of a month: for 2027-03-15, this is 2026-11-01.
 */
const since = (today: string) => startOfMonth(addMonths(today, -4));

function addRecords({ db, userId, today, context }: UserDay): void {
  // Noon in the user's time zone, written as UTC text.
  const daysAgo = (days: number) => timeOn(context, addDays(today, -days), '12:00').toUTC().toISO();
  const planned = db.prepare('SELECT id FROM subscriptions WHERE user_id = ? AND plan_key = ?');
  // The plan must contain each key used below. A missing one makes the lookup of `id` throw,
  // instead of storing a record without a bill.
  const bill = (key: string) => planned.get(userId, key)!['id'] as number;

  // The ID is built from the subscription's, so this statement can add one ticket per bill.
  const negotiation = db.prepare(
    `INSERT INTO negotiation_tickets (id, user_id, subscription_id, is_active, updated_at, status,
       is_protected, yearly_saving, ended_on, due_at)
     VALUES ('negotiation_protected_' || ?2, ?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8, ?9)`,
  );
  // Lowers the bill on the day of its latest payment or later. Otherwise, this payment at the old
  // price would look like a price increase.
  const { amount, paidOn } = db
    .prepare(
      `UPDATE subscriptions SET price_share = 0.85, amount = CAST(round(amount * 0.85) AS INTEGER)
       WHERE id = ? RETURNING amount,
         (SELECT max(date) FROM transactions WHERE subscription_id = subscriptions.id) AS paidOn`,
    )
    .get(bill('verizon')) as { amount: number; paidOn: string };
  // ISO days sort as text in order of time, so the second of the two is the later one.
  const loweredOn = [addDays(today, -9), paidOn].sort()[1]!;
  // Recovers the old price from the lowered one. For example, 7420 cents became 6307, and 12 *
  // (7420 - 6307) gives a yearly saving of 13356 cents.
  const saving = 12 * (Math.round(amount / 0.85) - amount);
  negotiation.run(userId, bill('verizon'), 0, daysAgo(9), 'lowered', 1, saving, loweredOn, null);
  negotiation.run(
    userId,
    bill('xfinity'),
    0,
    daysAgo(23),
    'not_lowered',
    0,
    0,
    addDays(today, -23),
    null,
  );
  // `due_at` takes milliseconds, whereas the other times in these records are ISO text.
  const inAWeek = timeOn(context, addDays(today, 7), '12:00').toMillis();
  negotiation.run(userId, bill('geico'), 1, daysAgo(1), 'in_progress', 1, null, null, inAWeek);
  db.prepare('INSERT INTO void_negotiations VALUES (?, ?, ?)').run(
    userId,
    bill('geico'),
    daysAgo(61),
  );

  const outage = db.prepare('INSERT INTO outage_refunds VALUES (?, ?, ?, ?)');
  outage.run(userId, bill('xfinity'), daysAgo(17), 1875);
  outage.run(userId, bill('verizon'), daysAgo(48), 0);

  const cancellation = db.prepare(
    `INSERT INTO cancellation_tickets (id, user_id, subscription_id, status, cancel_method, can_abort,
       completed_at) VALUES ('cancellation_protected_' || ?2, ?1, ?2, ?3, 'concierge', 0, ?4)`,
  );
  cancellation.run(userId, bill('peloton'), 'cancelled', daysAgo(28));
  cancellation.run(userId, bill('game-pass'), 'billed_after_confirmed', daysAgo(40));

  // Copies the newest fee of exactly this amount up to the given day. If there is none, the
  // statement inserts nothing and raises no error.
  const refund = db.prepare(
    `INSERT INTO fee_refund_requests
     SELECT 'refund_' || id, user_id, id, ?, ?, amount FROM transactions
     WHERE user_id = ? AND type = 'fee' AND amount = ? AND date <= ? ORDER BY date DESC LIMIT 1`,
  );
  refund.run('refunded', daysAgo(4), userId, 1200, addDays(today, -4));
  refund.run('no_refund', daysAgo(13), userId, 300, addDays(today, -13));
}

export default {
  users: {
    protected: {
      name: 'Priya Teller',
      since,
      make(sample) {
        const { db, userId, today } = sample;
        const plan = { kind: 'family', madeOn: today } as const;
        createBankCustomer(db, { id: 'protected', userId, plan, from: since(today), today });
        addRecords(sample);
      },
    },
  },
} satisfies Samples;
