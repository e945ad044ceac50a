/*
 * Adds two sample tickets for one user: a completed cancellation with a refund, and one that is
 * still in progress.
 */
import { timeOn } from '../../context.ts';
import type { Samples, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';

function sam({ db, userId, today, context }: UserDay): void {
  // Copies the ids from the user's subscription with the given plan, so nothing is inserted if
  // there is no such subscription.
  const ticket = db.prepare(
    `INSERT INTO cancellation_tickets (id, user_id, subscription_id, status, cancel_method,
       can_abort, completed_at, refund_amount, step_at)
     SELECT ?, user_id, id, ?, 'concierge', ?, ?, ?, ? FROM subscriptions
     WHERE user_id = ? AND plan_key = ?`,
  );
  const done = `${addDays(today, -12)}T16:20:00.000Z`;
  ticket.run('cancellation_sam_peloton', 'cancelled', 0, done, 1299, null, userId, 'peloton');
  // Plans the next step a week ahead, so that the ticket stays in progress until then.
  const inAWeek = timeOn(context, addDays(today, 7), '12:00').toMillis();
  ticket.run(
    'cancellation_sam_game-pass',
    'requested',
    1,
    null,
    null,
    inAWeek,
    userId,
    'game-pass',
  );
}

export default { additions: { sam } } satisfies Samples;
