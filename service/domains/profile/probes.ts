import type { Probes } from '../../domain.ts';

export default {
  /**
   * Gives all users an earlier choice about data sharing, so that the tests show whether opting out
   * keeps it.
   */
  prepare({ db }) {
    db.exec(`UPDATE users SET data_sharing_preferences = '["partners"]'`);
  },
  posts: () => [['/www/do-not-sell', { email: 'sam' }]],
} satisfies Probes;
