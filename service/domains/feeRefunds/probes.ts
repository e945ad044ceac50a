/*
 * Supplies the probes with ids of refund requests and of fees, latest first, and with a valid
 * outcome to report.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    refund: { sql: 'SELECT id FROM fee_refund_requests WHERE user_id = ?', of: 'protected' },
    fee: {
      sql: `SELECT id FROM transactions WHERE user_id = ? AND type = 'fee' ORDER BY date DESC`,
      names: ['MarkFeesRefundedInput.transactionNodeIds'],
    },
  },
  values: { 'MarkFeesRefundedInput.outcome': 'refunded' },
} satisfies Probes;
