import { DateTime } from 'luxon';
import type { Probes } from '../../domain.ts';

export default {
  prepare({ db }) {
    // Sets a spending limit for a month before Sam's first budget, because a budget would replace
    // the limit.
    db.exec(
      `INSERT INTO spend_limits (user_id, month, amount) VALUES ('user_sam', '2024-05-01', 123456)`,
    );
    // Turns two transactions into a purchase and its refund from the same merchant, so that the
    // tests cover refunds, too.
    db.exec(
      `UPDATE transactions SET clean_name = 'Hats & More', amount = iif(sequence % 16, 4300, -4100)
       WHERE id IN (SELECT id FROM transactions WHERE user_id = 'user_sam' AND type = 'purchase'
         AND sequence % 8 = 0 GROUP BY sequence % 16)`,
    );
  },
  values: {
    'SetSpendLimitInput.effectiveDate': DateTime.local().minus({ months: 10 }).toISODate(),
  },
} satisfies Probes;
