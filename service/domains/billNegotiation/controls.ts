import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { namedSubscription } from '../subscriptions/namedSubscription.ts';

export default {
  /** A bill is being negotiated from now on. */
  start: (context, { name, status = 'in_progress' }) =>
    change(context, (householdId) => {
      const { _id } = namedSubscription(context, name);
      context.db
        .prepare('INSERT OR REPLACE INTO negotiation_tickets VALUES (?, ?, ?, 1, ?, ?)')
        .run(
          `negotiation_${_id}`,
          householdId,
          _id,
          context.now().toUTC().toISO(),
          requireText('status', status),
        );
    }),
} satisfies Controls;
