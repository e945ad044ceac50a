/*
 * Connects the GraphQL fields for savings to the plan rows and their transfers. Simple fields
 * rename a column, while amounts and pending states are calculated from the ledger on each read.
 * Mutations run the money movement inside `changeOnce` or `change`, and then read the plan again
 * for the response. Lists and totals of a user cover open plans only, but looking up a plan by its
 * id or its account also finds closed ones.
 */
import type { ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { pageOf } from '../../support/connection.ts';
import { accounts } from '../accounts/rows.ts';
import { findTransaction } from '../transactions/rows.ts';
import { amountPerDeposit, nextDepositDay } from './automaticDeposits.ts';
import { APY_PERCENT, balanceOf, earnedOf, pendingOf } from './figures.ts';
import { closePlan } from './plans.ts';
import { openPlans, planOfAccount, plans, transfersOf, type PlanRow } from './rows.ts';
import { availableCents, isClosedAccount } from './settledFigures.ts';
import { defaultSource } from './sources.ts';
import { deposit, requireRunningPlan, withdraw } from './transfers.ts';

/**
 * Builds the resolver for either direction, since `deposit` and `withdraw` take the same arguments
 * and both return a transaction id. The name keeps the two mutations apart in `changeOnce`.
 */
const transfer =
  (name: string, move: typeof deposit): MutationResolvers['depositToSavingsPlan'] =>
  (_, { input }, context) => {
    // The check that the plan is running happens inside the callback, directly before the money
    // moves, so it belongs to the same change.
    const { result: transactionId, isRepeat } = changeOnce(context, name, input, () =>
      move(context, requireRunningPlan(context, input.savingsPlanNodeId), input),
    );
    // Looks the plan up again by id, because the row that was passed to `move` was read before the
    // transfer was booked.
    return {
      clientMutationId: input.clientMutationId,
      isRepeat,
      savingsPlan: plans(context).get(input.savingsPlanNodeId),
      transaction: findTransaction(context, transactionId),
    };
  };

const pending = (context: ServiceContext, plan: PlanRow, direction: 'in' | 'out') =>
  pendingOf(transfersOf(context, plan), direction);

/**
 * Returns the balance that the app shows for a savings plan. For high-yield savings, it leaves out
 * pending deposits, because the app shows them separately.
 */
function shownCents(context: ServiceContext, plan: PlanRow): number {
  // The assertion relies on a plan and its account belonging to the same household. `openPlan` and
  // `takePlanOver` set both together.
  const account = accounts(context).get(plan.account_id)!;
  // With a balance of 10,000 cents, of which 2,500 are still arriving, high-yield savings show
  // 7,500 and a goal shows 10,000.
  return plan.type === 'high_yield' ? availableCents(context, account) : account.balance;
}

const resolvers: Resolvers = {
  User: {
    savingsPlanAccounts: (_, args, context) =>
      pageOf(
        openPlans(context).map((plan) => accounts(context).get(plan.account_id)!),
        args,
      ),
    savingsPlanBalance: (_, __, context) =>
      openPlans(context).reduce((sum, plan) => sum + shownCents(context, plan), 0),
    defaultSavingsPlanSourceAccount: (_, __, context) => defaultSource(context),
    hasActivatedSmartSavings: (_, __, context) => openPlans(context).length > 0,
  },
  Account: {
    savingsPlan: ({ id }, _, context) => planOfAccount(context, id),
    closed: (account, _, context) => isClosedAccount(context, account),
  },
  SavingsPlan: {
    saving_strategy: ({ strategy }) => strategy,
    riskTolerance: ({ risk }) => risk,
    // This is the size of a single deposit, unlike `monthlySavingsCents`, which is the amount the
    // user chose for a month.
    amount: (plan, _, context) =>
      plan.strategy === 'custom' ? amountPerDeposit(context, plan) : null,
    frequency: ({ cadence }) => cadence,
    monthlySavingsCents: ({ monthly_cents: cents }) => cents,
    next_transfer_at: (plan, _, context) => nextDepositDay(context, plan),
    target_balance: ({ target_cents: cents }) => cents,
    // Rounds down, so 9,999 of 10,000 cents is 99 percent and 100 appears only once the target is
    // reached. Savings above the target stay at 100. Without a target the result is null, and a
    // target of 0 returns 0 before the division.
    percentOfGoalReached: (plan, _, context) =>
      plan.target_cents &&
      Math.min(100, Math.floor((balanceOf(transfersOf(context, plan)) * 100) / plan.target_cents)),
    paused: ({ paused_at: pausedAt }) => pausedAt !== null,
    // Turns false again once the plan is closed, because `closePlan` then clears the mark.
    isClosing: ({ marked_for_closure_at: markedAt }) => markedAt !== null,
    hasPendingDeposit: (plan, _, context) => pending(context, plan, 'in').length > 0,
    hasPendingWithdrawal: (plan, _, context) => pending(context, plan, 'out').length > 0,
    sumOfPendingDeposits: (plan, _, context) => balanceOf(pending(context, plan, 'in')),
    interestRate: (plan, _, context) =>
      plan.type === 'high_yield'
        ? { apy: APY_PERCENT, earnedCents: earnedOf(transfersOf(context, plan)) }
        : null,
    sourceAccount: (plan, _, context) => accounts(context).get(plan.source_account_id ?? ''),
    destinationAccount: (plan, _, context) => accounts(context).get(plan.account_id),
  },
  Mutation: {
    depositToSavingsPlan: transfer('depositToSavingsPlan', deposit),
    withdrawFromSavingsPlan: transfer('withdrawFromSavingsPlan', withdraw),
    // The returned plan may still be open: while a transfer is on its way, `closePlan` only marks
    // it. Closing a closed plan again changes nothing.
    closeSavingsPlan(_, { input: { savingsPlanNodeId: id } }, context) {
      change(context, () =>
        closePlan(context, requireFound(plans(context).get(id), 'savingsPlanNodeId')),
      );
      return { savingsPlan: plans(context).get(id) };
    },
  },
};

export default resolvers;
