import { todayOf, type ServiceContext } from '../../context.ts';
import type { AccountRow } from '../accounts/rows.ts';
import { pendingOf } from './figures.ts';
import { planOfAccount, plans, transfersOf, type PlanRow } from './rows.ts';

/**
 * Sums the savings transfers that were still on their way to this account on `day`. The account's
 * balance already includes them.
 */
export const incomingCents = (
  context: ServiceContext,
  { id }: AccountRow,
  day = todayOf(context),
): number =>
  [...plans(context).values()]
    .filter((plan) => plan.account_id === id || plan.source_account_id === id)
    .flatMap((plan) =>
      transfersOf(context, plan).filter(
        ({ direction }) => direction === (plan.account_id === id ? 'in' : 'out'),
      ),
    )
    .filter(({ made_on: madeOn, due_on: dueOn }) => madeOn <= day && day < dueOn)
    .reduce((sum, { cents }) => sum + cents, 0);

/** Returns the balance without savings transfers that are still on their way. */
export const availableCents = (context: ServiceContext, account: AccountRow): number =>
  account.balance - incomingCents(context, account);

/** Returns all open plans, and closed ones whose money has not arrived yet. */
export const unsettledPlans = (context: ServiceContext): PlanRow[] =>
  [...plans(context).values()].filter(
    (plan) => !plan.closed_at || pendingOf(transfersOf(context, plan)).length > 0,
  );

export const isClosedAccount = (context: ServiceContext, account: AccountRow): boolean =>
  account.category === 'savings_plan' && Boolean(planOfAccount(context, account.id)?.closed_at);
