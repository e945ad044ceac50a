/*
 * Tells where to find a household's subscription ids, which inputs take them, and which values
 * pass the checks on frequency and a future reminder date.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    subscription: {
      sql: 'SELECT id FROM subscriptions WHERE user_id = ?',
      names: ['subscription.id', 'UpdateSubscriptionInput.id', 'EditTrialInput.id'],
    },
  },
  notIds: ['serviceOfferId'],
  values: { frequency: 12, reminder_date: '2999-01-01' },
} satisfies Probes;
