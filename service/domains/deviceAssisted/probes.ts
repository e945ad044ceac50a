import type { Probes } from '../../domain.ts';

export default {
  posts: () =>
    ['free', 'canceled', 'partner'].map((login) => [
      '/www/stream/sign-in',
      { login, password: 'right' },
    ]),
  ids: {
    globalSubscription: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND plan_key = 'peacock-tv'`,
    },
  },
  notIds: ['DeviceAssistedActionInput.id'],
} satisfies Probes;
