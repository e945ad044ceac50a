import type { Probes } from '../../domain.ts';
import { subscriptions } from '../recurring/subscriptions.ts';
import { createTicket } from './tickets.ts';

export default {
  ids: {
    chargeToCancel: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND plan_key = 'netflix'`,
      names: ['RequestCancelV3Input.nodeId', 'MarkSubscriptionPaidInput.subscriptionId'],
    },
  },
  // A prompt is only looked for within the caller's own run.
  prepare(context) {
    const { db } = context;
    const charge = [...subscriptions(context).values()].find(
      ({ custom_name: name }) => name === 'Hulu',
    )!;
    createTicket(context, charge, 'device_assisted', 1e12);
    db.exec(`
      UPDATE cancellation_tickets SET refund_amount = 1799 WHERE status = 'billed_after_confirmed';
      UPDATE cancellation_tickets SET entry_point = 'settings', step_at = 9999999999999
        WHERE id = (SELECT id FROM cancellation_tickets WHERE user_id = 'user_sam' LIMIT 1)`);
  },
  notIds: ['promptId'],
  values: {
    'SubscriptionCredentialsInput.login': 'sam',
    'SubscriptionCredentialsInput.password': 'right',
    'RequestCancelV3Input.details': { terms: true },
    'RequestCancelV3Input.subscriptionCredentials': { login: 'sam', password: 'right' },
  },
} satisfies Probes;
