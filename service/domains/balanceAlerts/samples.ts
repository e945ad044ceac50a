import type { Samples } from '../../domain.ts';
import { householdKeys } from '../../household/householdKeys.ts';

export default {
  additions: {
    sam({ db, userId }) {
      db.prepare(
        `INSERT INTO balance_alerts (id, user_id, account_id, direction, amount, active)
     VALUES ('alert_sam_checking', ?, ?, 'below', 100000, 1)`,
      ).run(userId, householdKeys('sam').account('checking'));
    },
  },
} satisfies Samples;
