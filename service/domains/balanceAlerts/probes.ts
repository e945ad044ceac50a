import type { Probes } from '../../domain.ts';

export default {
  ids: {
    balanceAlert: {
      sql: 'SELECT id FROM balance_alerts WHERE user_id = ?',
      names: ['UpdateBalanceAlertInput.id', 'DeleteBalanceAlertInput.id'],
    },
  },
} satisfies Probes;
