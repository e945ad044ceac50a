import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { namedSubscription } from '../subscriptions/namedSubscription.ts';

export default {
  /** Puts a charge's cancellation into any status, as the concierge would. */
  ticket: (context, { name, status, cancelMethod = 'concierge', canAbort = true }) =>
    change(context, (householdId) => {
      const { _id } = namedSubscription(context, name);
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
          status === 'cancelled' ? context.now().toUTC().toISO() : null,
        );
    }),
} satisfies Controls;
