/*
 * Creates, updates and deletes a household's plan to pay down its credit cards. Each mutation
 * checks its input and writes inside `change`, then returns the viewer. Requests may arrive late
 * or twice, for example from a phone that was offline, so a repeated creation or deletion succeeds
 * without a second effect.
 */
import { DateTime } from 'luxon';
import { momentOf, viewerOf, type ServiceContext } from '../../context.ts';
import type { DebtPaydownPlanAccountInput, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { startOfMonth } from '../../support/days.ts';
import { requireCents } from '../../validation.ts';
import { accounts } from '../accounts/rows.ts';
import { allPlans, currentPlan, type Goal, goalsIn, insertPlan, setGoals } from './plans.ts';

/**
 * Turns the submitted cards into goals, or refuses the whole request. Cards that are no longer
 * linked are dropped as long as at least one other is left.
 */
function requireGoals(context: ServiceContext, cards: DebtPaydownPlanAccountInput[]): Goal[] {
  if (cards.length === 0) refuse('accounts', 'A plan needs at least one card');
  // A card may have been unlinked or hidden on another device while the user set up the plan.
  const linked = cards.filter(({ accountNodeId }) => accounts(context).get(accountNodeId)?.enabled);
  // If no card is linked any more, checks all of them, so that the request is refused below
  // instead of creating an empty plan.
  const goals = (linked.length > 0 ? linked : cards).map(
    ({ accountNodeId, monthlyAmount, priorityOrder }) => {
      const account = requireFound(accounts(context).get(accountNodeId), 'accountNodeId');
      if (account.custom_type !== 'credit' || !account.enabled) {
        refuse('accountNodeId', 'Only linked credit cards can be part of a plan');
      }
      if (priorityOrder < 0) refuse('priorityOrder', 'Must not be negative');
      // Amounts are in cents, so a goal is between 1 and 99,999 dollars a month.
      const cents = requireCents('monthlyAmount', monthlyAmount, { min: 100, max: 9_999_900 });
      return { accountId: account.id, cents, order: priorityOrder };
    },
  );
  if (new Set(goals.map(({ accountId }) => accountId)).size < goals.length) {
    refuse('accounts', 'A card can be in a plan only once');
  }
  return goals;
}

/**
 * Returns the day from which a change applies, in the time zone of the household's clock.
 */
function requireEffectiveDay(context: ServiceContext, effectiveFrom: string): string {
  const now = context.now();
  const moment = DateTime.fromISO(effectiveFrom, { zone: now.zone });
  if (!moment.isValid) refuse('effectiveFrom', 'Date is invalid');
  // Accepts times up to an hour in the future, because the phone's clock may be ahead.
  if (moment > now.plus({ hours: 1 })) refuse('effectiveFrom', 'Must not be in the future');
  if (moment < now.minus({ years: 1 })) refuse('effectiveFrom', 'Must be within the last year');
  // Uses the earlier of the two times. If the phone says 00:20 on April 1 while it is 23:50 on
  // March 31 here, the change applies from March 31.
  return DateTime.min<DateTime[]>(moment, now)!.toISODate()!;
}

/**
 * Sorts the goals, so that the same cards in another order give the same text.
 */
const describe = (goals: Goal[]): string =>
  goals
    .map(({ accountId, cents, order }) => `${accountId} ${cents} ${order}`)
    .sort()
    .join();

const resolvers: Resolvers = {
  Mutation: {
    createDebtPaydownPlan(_, { input }, context) {
      change(context, () => {
        const goals = requireGoals(context, input.accounts);
        const firstDay = requireEffectiveDay(context, input.effectiveFrom);
        const plan = currentPlan(context);
        if (!plan) {
          insertPlan(context, { firstDay, createdAt: momentOf(context), goals });
          return;
        }
        // If the same goals were sent within the last day, this is a retry after a lost response.
        // The retry may have a later date, because midnight may have passed.
        const isRepeat =
          DateTime.fromISO(plan.created_at) > context.now().minus({ days: 1 }) &&
          describe(goalsIn(context, plan.id, startOfMonth(firstDay))) === describe(goals);
        if (!isRepeat) refuse('accounts', 'You already have a pay down plan');
      });
      return { viewer: viewerOf(context) };
    },
    updateDebtPaydownPlan(_, { input }, context) {
      change(context, () => {
        const found = allPlans(context).get(input.debtPaydownPlanId);
        // Treats a deleted plan as not found, so it can't get new goals.
        const plan = requireFound(found?.deleted ? null : found, 'debtPaydownPlanId');
        const goals = requireGoals(context, input.accounts);
        const day = requireEffectiveDay(context, input.effectiveFrom);
        // Goals apply to whole months. A change dated before the plan began moves up to the plan's
        // first month.
        const month = startOfMonth(day < plan.first_day ? plan.first_day : day);
        setGoals(context, plan.id, month, goals);
      });
      return { viewer: viewerOf(context) };
    },
    deleteDebtPaydownPlan(_, { input }, context) {
      change(context, () => {
        // Accepts a plan that is already deleted, so a repeated request doesn't fail.
        const { id } = requireFound(allPlans(context).get(input.planId), 'planId');
        // Keeps the row, because a household that once had a plan still counts as having created
        // one.
        context.db.prepare('UPDATE debt_paydown_plans SET deleted = 1 WHERE id = ?').run(id);
        context.db.prepare('DELETE FROM debt_paydown_goals WHERE plan_id = ?').run(id);
      });
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
