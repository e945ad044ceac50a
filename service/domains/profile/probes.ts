import type { Probes } from '../../domain.ts';

export default {
  /** Gives all users a choice about data sharing, because opting out must keep earlier choices. */
  prepare({ db }) {
    db.exec(`UPDATE users SET data_sharing_preferences = '["partners"]'`);
  },
  posts: () => [['/www/do-not-sell', { email: 'sam' }]],
} satisfies Probes;
