import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { namedSubscription } from '../recurring/namedSubscription.ts';
import { insertTicket } from './tickets.ts';

export default {
  /**
   * Starts the negotiation of a bill. The negotiation stays in the given `status`, because no next
   * step is planned.
   */
  start: (context, { name, status = 'in_progress' }) =>
    change(context, () =>
      insertTicket(context, namedSubscription(context, name)._id, {
        status: requireText('status', status),
      }),
    ),
  /** Lets negotiators and providers take their next step before the next request. */
  skipWait: (context) =>
    change(context, (householdId) => {
      const { db } = context;
      db.prepare(
        'UPDATE negotiation_tickets SET due_at = 0 WHERE user_id = ? AND due_at NOT NULL',
      ).run(householdId);
      db.prepare(
        `UPDATE bill_links SET due_at = 0 WHERE user_id = ? AND due_at NOT NULL AND status LIKE 'waiting%'`,
      ).run(householdId);
    }),
} satisfies Controls;
