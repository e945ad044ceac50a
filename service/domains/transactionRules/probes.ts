import type { Probes } from '../../domain.ts';

export default {
  ids: {
    rule: {
      sql: 'SELECT id FROM transaction_rules WHERE user_id = ?',
      names: [
        'transactionRules.ids',
        'SaveTransactionRuleInput.id',
        'DestroyTransactionRuleInput.id',
      ],
    },
  },
  values: {
    'SaveTransactionRuleInput.customName': 'Mine',
    'MatchRulesInput.v1': { transactionNameContains: 'osteria' },
  },
} satisfies Probes;
