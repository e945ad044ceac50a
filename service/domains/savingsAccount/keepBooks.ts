/*
 * Brings each savings plan up to date with the current day.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import { startOfMonth } from '../../support/days.ts';
import { payEarnings } from './earnings.ts';
import { settleDueTransfers } from './ledger.ts';
import { carryBalanceTo } from './moveBalance.ts';
import { closePlan } from './plans.ts';
import { plans } from './rows.ts';

/**
 * Does the savings bank's daily work: settles transfers, pays last month's earnings and completes
 * closures.
 */
export function keepBooks(context: ServiceContext): void {
  const today = todayOf(context);
  for (const plan of plans(context).values()) {
    settleDueTransfers(context, plan);
    // A closed plan can still have a payout on its way, so settling comes before this check.
    if (plan.closed_at) continue;
    carryBalanceTo(context.db, plan.account_id, today);
    // On 2027-04-01, earnings open since 2027-03-01 are due; on 2027-03-31 they are not.
    if (plan.earnings_from < startOfMonth(today)) payEarnings(context, plan);
    if (plan.marked_for_closure_at) closePlan(context, plan);
  }
}
