import type { Probes } from '../../domain.ts';

export default {
  ids: {
    chargeToCancel: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND plan_key = 'netflix'`,
      names: ['RequestCancelV3Input.nodeId'],
    },
  },
  // A prompt is only looked for within the caller's own run.
  notIds: ['promptId'],
  values: {
    'SubscriptionCredentialsInput.login': 'sam',
    'SubscriptionCredentialsInput.password': 'right',
    'RequestCancelV3Input.details': { terms: true },
  },
} satisfies Probes;
