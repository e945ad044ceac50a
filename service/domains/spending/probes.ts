import { DateTime } from 'luxon';
import type { Probes } from '../../domain.ts';

export default {
  // From before sam had budgets.
  prepare({ db }) {
    db.exec(
      `INSERT INTO spend_limits (user_id, month, amount) VALUES ('user_sam', '2024-05-01', 123456)`,
    );
  },
  values: {
    'SetSpendLimitInput.effectiveDate': DateTime.local().minus({ months: 10 }).toISODate(),
  },
} satisfies Probes;
