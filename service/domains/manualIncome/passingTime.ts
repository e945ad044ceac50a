import type { PassingTime } from '../../domain.ts';
import { INCOME } from './storeIncome.ts';

export default {
  // What one of the user's own rules has filed stays where it is. A hidden account's paychecks are
  // filed, too, for the day on which it is shown again.
  onDay({ db, userId, today }) {
    db.prepare(
      `UPDATE transactions SET category_id = ?, subscription_id = paycheck.id
       FROM income_payers JOIN subscriptions AS paycheck ON paycheck.id = income_payers.subscription_id
       WHERE income_payers.user_id = ? AND paycheck.active AND paycheck.visible
         AND transactions.user_id = income_payers.user_id AND clean_name = payer
         AND date = ? AND hidden & 1 = 0 AND transactions.amount < 0
         AND transactions.id NOT IN (
           SELECT transaction_id FROM transaction_overrides WHERE instr(before, '"category_id"'))`,
    ).run(INCOME, userId, today);
  },
} satisfies PassingTime;
