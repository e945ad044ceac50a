import { todayOf } from '../../context.ts';
import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { forget } from '../../support/once.ts';
import { accounts } from '../accounts/rows.ts';
import { depositAutomatically } from './automaticDeposits.ts';
import { balanceOf } from './figures.ts';
import { keepBooks } from './keepBooks.ts';
import { openPlans, plans, transfersOf } from './rows.ts';

export default {
  settle: (context) =>
    change(context, (householdId) => {
      context.db
        .prepare(
          `UPDATE savings_transfers SET due_on = ?
           WHERE state = 'pending' AND plan_id IN (SELECT id FROM savings_plans WHERE user_id = ?)`,
        )
        .run(todayOf(context), householdId);
      forget(context);
      keepBooks(context);
      return {};
    }),

  deposit: (context) =>
    change(context, () => {
      for (const plan of openPlans(context)) depositAutomatically(context, plan);
      return {};
    }),

  ledger: (context) => ({
    plans: [...plans(context).values()].map((plan) => {
      const { name, balance } = accounts(context).get(plan.account_id)!;
      const transfers = transfersOf(context, plan);
      const sourceBalance = accounts(context).get(plan.source_account_id ?? '')?.balance;
      return {
        name,
        balance,
        sum: balanceOf(transfers),
        sourceBalance,
        isClosed: Boolean(plan.closed_at),
        transfers,
      };
    }),
  }),
} satisfies Controls;
