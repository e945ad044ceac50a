/*
 * Stores two sample exports, one with the latest possible expiry and one long expired, and gives
 * both addresses to the probes.
 */
import type { Probes } from '../../domain.ts';
import { digest } from '../../auth/secrets.ts';

export default {
  addresses({ db }) {
    const insert = db.prepare(
      `INSERT INTO transaction_exports VALUES (?, 'user_sam', 'Date,Amount', ?)`,
    );
    insert.run(digest('current'), Number.MAX_SAFE_INTEGER);
    insert.run(digest('former'), 0);
    return { '/exports/current': {}, '/exports/former': {} };
  },
} satisfies Probes;
