/*
 * Supplies ids, extra rows, a form post and input values for probing the debt paydown calls.
 */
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
  // Adds a plan that is already deleted and swaps payoff orders 0 and 1, so that a card's priority
  // no longer follows insertion order.
  prepare({ db }) {
    db.exec(`
      INSERT INTO debt_paydown_plans
        VALUES ('debtPaydownPlan_former', 'user_sam', '2026-01-05', '2026-01-05T12:00:00Z', 1);
      UPDATE debt_paydown_goals SET payoff_order = 1 - payoff_order`);
  },
  posts: () => [['/www/pay-down-survey', { screenname: 'plan', message: ' ' }]],
  values: {
    effectiveFrom: DateTime.utc().toISO(),
    monthlyAmount: 5000,
    'debtPaydownMonthlyDetails.month': '2027-03',
  },
} satisfies Probes;
