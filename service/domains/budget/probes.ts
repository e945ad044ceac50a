/*
 * Supplies ids from the household's latest plan, and argument values for budget fields. The
 * preparation turns off the savings target in the oldest plan of one sample user, which makes
 * savingsTarget return null there.
 */
import type { Probes } from '../../domain.ts';

const CURRENT = 'SELECT id FROM budget_plans WHERE user_id = ? ORDER BY month DESC LIMIT 1';

export default {
  ids: {
    budgetPlan: { sql: CURRENT },
    budgetItem: { sql: `SELECT id FROM budget_items WHERE plan_id = (${CURRENT})` },
  },
  prepare({ db }) {
    db.exec(`UPDATE budget_plans SET has_savings_target = 0
      WHERE id = (SELECT id FROM budget_plans WHERE user_id = 'user_sam' ORDER BY month LIMIT 1)`);
  },
  values: { 'recentlyUsedCategories.endOfRecencyPeriod': '2027-01-10' },
  words: { 'recentlyUsedCategories.order': ['recent'] },
} satisfies Probes;
