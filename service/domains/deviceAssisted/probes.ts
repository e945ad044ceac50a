import type { Probes } from '../../domain.ts';

export default {
  prepare({ db }) {
    // The requests need a Peacock subscription that is being canceled. Sam is canceling Game Pass,
    // so this subscription becomes Peacock.
    db.exec(`UPDATE subscriptions SET service_id = 'service_peacock-tv'
      WHERE user_id = 'user_sam' AND plan_key = 'game-pass'`);
  },
  posts: () =>
    ['free', 'canceled', 'store', 'nobutton', 'partner', ''].map((login) => [
      '/www/stream/sign-in',
      { login, password: 'right' },
    ]),
  ids: {
    globalSubscription: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND service_id = 'service_peacock-tv' ORDER BY plan_key DESC`,
    },
  },
  notIds: ['DeviceAssistedActionInput.id'],
} satisfies Probes;
