import type { Probes } from '../../domain.ts';

export default {
  /** Gives all users an earlier choice, which opting out must keep. */
  prepare({ db }) {
    db.exec(`UPDATE users SET data_sharing_preferences = '["partners"]'`);
  },
  posts: () => [['/www/do-not-sell', { email: 'sam' }]],
} satisfies Probes;
