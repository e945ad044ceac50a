import type { Probes } from '../../domain.ts';

export default {
  ids: {
    fee: {
      sql: `SELECT id FROM transactions WHERE user_id = ? AND type = 'fee' ORDER BY date DESC`,
      names: ['MarkFeesRefundedInput.transactionNodeIds'],
    },
  },
  values: { 'MarkFeesRefundedInput.outcome': 'refunded' },
} satisfies Probes;
