import type { Probes } from '../../domain.ts';

export default {
  ids: { file: { sql: 'SELECT key FROM uploads WHERE user_id = ?' } },
  prepare({ db }) {
    db.exec(`INSERT INTO uploads VALUES ('statements/1/1-1.csv', 'user_sam', '1-1.csv', x'41', 0)`);
  },
} satisfies Probes;
