/*
 * Gives direct control over a subscription's cancellation by name. One control makes pending waits
 * due at once, and the other writes a ticket in a chosen status. Neither carries out the next step
 * itself: that happens when the passing-time code next looks for due tickets.
 */
import { momentOf } from '../../context.ts';
import type { Controls } from '../../domain.ts';
import { change, requireFound } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { namedSubscription } from '../recurring/namedSubscription.ts';
import { ticketOf } from './tickets.ts';

export default {
  /** Skips the current wait of a cancellation, whether for the bot, a prompt or the concierge. */
  advance: (context, { name }) =>
    change(context, () => {
      const { id } = requireFound(ticketOf(context, namedSubscription(context, name)), 'name');
      // A time of 1 is earlier than any current time in milliseconds, so the step counts as due.
      // Rows whose step_at is null stay null, because they have no wait to skip.
      for (const sql of [
        'UPDATE cancellation_tickets SET step_at = 1 WHERE id = ? AND step_at IS NOT NULL',
        'UPDATE cancellation_runs SET step_at = 1 WHERE ticket_id = ? AND step_at IS NOT NULL',
      ]) {
        context.db.prepare(sql).run(id);
      }
    }),
  /** Puts a subscription's cancellation into any status, as the concierge would. */
  ticket: (context, { name, status, cancelMethod = 'concierge', canAbort = true }) =>
    change(context, (householdId) => {
      const { _id } = namedSubscription(context, name);
      // The id is derived from the subscription, so a second call replaces the first ticket.
      // Replacing also resets the columns that are not listed here. Only a cancelled ticket gets
      // completed_at, which the search for later charges needs.
      context.db
        .prepare(
          `INSERT OR REPLACE INTO cancellation_tickets (id, user_id, subscription_id, status,
             cancel_method, can_abort, completed_at) VALUES (?, ?, ?, ?, ?, ?, ?)`,
        )
        .run(
          `cancellation_${_id}`,
          householdId,
          _id,
          requireText('status', status),
          requireText('cancelMethod', cancelMethod),
          Number(canAbort === true && status !== 'cancelled'),
          status === 'cancelled' ? momentOf(context) : null,
        );
    }),
} satisfies Controls;
