import { DateTime } from 'luxon';
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    debtPaydownPlan: {
      sql: 'SELECT id FROM debt_paydown_plans WHERE user_id = ?',
      names: ['DeleteDebtPaydownPlanInput.planId'],
    },
    creditCard: {
      sql: `SELECT id FROM accounts WHERE user_id = ? AND custom_type = 'credit'`,
      names: ['DebtPaydownPlanAccountInput.accountNodeId'],
    },
  },
  values: {
    effectiveFrom: DateTime.utc().toISO(),
    monthlyAmount: 5000,
    'debtPaydownMonthlyDetails.month': '2027-03',
  },
} satisfies Probes;
