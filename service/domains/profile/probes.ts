import type { Probes } from '../../domain.ts';

export default {
  /**
   * Gives all users an earlier choice about data sharing, so that the tests notice if opting out
   * deletes it.
   */
  prepare({ db }) {
    db.exec(`UPDATE users SET data_sharing_preferences = '["partners"]'`);
  },
  posts: () => [['/www/do-not-sell', { email: 'sam' }]],
} satisfies Probes;
