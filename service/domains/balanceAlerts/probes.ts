/*
 * Supplies alert ids for the inputs that update or delete an alert.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    balanceAlert: {
      sql: 'SELECT id FROM balance_alerts WHERE user_id = ?',
      names: ['UpdateBalanceAlertInput.id', 'DeleteBalanceAlertInput.id'],
    },
  },
  // Adds an alert that is switched off, for a savings balance above $30,000.50. The values must
  // follow the column order of the table.
  prepare({ db }) {
    db.exec(
      `INSERT INTO balance_alerts
       VALUES ('alert_sam_savings', 'user_sam', 'account_sam_savings', 'above', 3000050, 0, '2027-01-20', 100)`,
    );
  },
} satisfies Probes;
