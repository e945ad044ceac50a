import type { ServiceContext } from '../../context.ts';
import type { AccountRow } from '../accounts/rows.ts';
import { balanceOf, pendingOf } from './figures.ts';
import { planOfAccount, plans, transfersOf, type PlanRow } from './rows.ts';

/** Of the balance on a day, what is still on its way into a savings account. Other accounts have none. */
export function incomingCents(
  context: ServiceContext,
  account: AccountRow,
  day = '9999-12-31',
): number {
  const plan = account.category === 'savings_plan' ? planOfAccount(context, account.id) : undefined;
  return plan
    ? balanceOf(
        pendingOf(transfersOf(context, plan), 'in').filter(({ made_on: madeOn }) => madeOn <= day),
      )
    : 0;
}

/** A closed plan stays among them until its money has arrived. */
export const unsettledPlans = (context: ServiceContext): PlanRow[] =>
  [...plans(context).values()].filter(
    (plan) => !plan.closed_at || pendingOf(transfersOf(context, plan)).length > 0,
  );

export const isClosedAccount = (context: ServiceContext, account: AccountRow): boolean =>
  account.category === 'savings_plan' && Boolean(planOfAccount(context, account.id)?.closed_at);
