import type { Probes } from '../../domain.ts';

export default {
  /** Whoever opts out has chosen something else before. */
  prepare({ db }) {
    db.exec(`UPDATE users SET data_sharing_preferences = '["partners"]'`);
  },
  posts: () => [['/www/do-not-sell', { email: 'sam' }]],
} satisfies Probes;
