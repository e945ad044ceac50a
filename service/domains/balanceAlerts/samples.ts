/*
 * Gives the sample user `sam` an active alert for a checking balance below $1,000.
 */
import type { Samples } from '../../domain.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';

export default {
  additions: {
    // `since` and `balance_then` get the defaults of the table.
    sam({ db, userId }) {
      db.prepare(
        `INSERT INTO balance_alerts (id, user_id, account_id, direction, amount, active)
     VALUES ('alert_sam_checking', ?, ?, 'below', 100000, 1)`,
      ).run(userId, bankCustomerKeys('sam').account('checking'));
    },
  },
} satisfies Samples;
