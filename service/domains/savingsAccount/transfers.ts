/*
 * Checks and books the deposits and withdrawals that a user makes by hand. Both functions validate
 * the amount, require a connected source account, apply the limits for the plan's type, and end in
 * `book`, whose transaction id they return. All amounts are in cents. Callers must pass a plan
 * that went through `requireRunningPlan`, since neither function checks for closure itself.
 */
import { ServiceError, todayOf, type ServiceContext } from '../../context.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { dollars, shortDollars } from '../../support/dollars.ts';
import { requireCents } from '../../validation.ts';
import { accounts } from '../accounts/rows.ts';
import { availableOf, balanceOf } from './figures.ts';
import { book } from './ledger.ts';
import { plans, transfersOf, type PlanRow } from './rows.ts';
import { availableCents } from './settledFigures.ts';
import { requireConnected } from './sources.ts';

export const SMALLEST_TRANSFER = 500;
/**
 * The keys are the plan types, so `deposit` can look its limit up directly: $250 for a goal and
 * $5,000 for high-yield savings.
 */
export const LARGEST_DEPOSIT = { financial_goal: 25_000, high_yield: 500_000 };
export const DAILY_WITHDRAWALS = 500_000;

interface Request {
  amount: number;
  clientMutationId?: string | null | undefined;
}

const refuseAmount = (message: string) => refuse('amount', message);

/**
 * Refuses a plan that is only marked for closure too, because a new transfer would be pending and
 * delay the closure further.
 */
export function requireRunning(plan: PlanRow, field: string): PlanRow {
  return plan.closed_at || plan.marked_for_closure_at
    ? refuse(field, 'This account is being closed')
    : plan;
}

export const requireRunningPlan = (context: ServiceContext, id: string): PlanRow =>
  requireRunning(requireFound(plans(context).get(id), 'savingsPlanNodeId'), 'savingsPlanNodeId');

/**
 * The source account can be missing only for a closed plan, so the assertions hold for plans that
 * are still running.
 */
const sourceOf = (context: ServiceContext, plan: PlanRow) =>
  requireConnected(context, accounts(context).get(plan.source_account_id!)!);

export function deposit(
  context: ServiceContext,
  plan: PlanRow,
  { amount, clientMutationId }: Request,
): string {
  const cents = requireCents('amount', amount, { min: 1 });
  // Leaves out savings money that is still on its way back to the source account, because it
  // cannot be spent yet.
  const balance = availableCents(context, sourceOf(context, plan));
  const isGoal = plan.type === 'financial_goal';
  const largest = LARGEST_DEPOSIT[plan.type];

  // Only goals are refused here. High-yield savings accept a deposit that the source cannot cover,
  // and book it as overdrawn.
  if (isGoal && cents > balance) refuseAmount('This number cannot exceed your available balance.');
  if (cents > largest)
    refuseAmount(`You may not deposit more than ${shortDollars(largest)} at a time.`);
  if (cents < SMALLEST_TRANSFER) refuseAmount('You must deposit at least $5.');
  // Compares the balance before the deposit. With a minimum of 10,000 cents, a balance of 10,000
  // is refused and 10,001 is accepted.
  if (isGoal && balance <= plan.min_source_balance) {
    refuseAmount(
      `You can't deposit when your account balance is below ${shortDollars(plan.min_source_balance)}.`,
    );
  }
  return book(context, plan, {
    direction: 'in',
    cents,
    kind: 'manual',
    isOverdrawn: cents > balance,
    requestKey: clientMutationId,
  });
}

/**
 * Sums today's withdrawals from all savings plans of the household, because they share a daily
 * limit. The payout of a closed plan does not count, because it has no limit.
 */
function withdrawnToday(context: ServiceContext): number {
  const all = [...plans(context).values()].flatMap((plan) => transfersOf(context, plan));
  // Withdrawals count as negative in `balanceOf`, so the sign is turned to get a positive sum.
  return -balanceOf(
    all.filter(
      ({ direction, kind, made_on: day }) =>
        direction === 'out' && kind === 'manual' && day === todayOf(context),
    ),
  );
}

export function withdraw(
  context: ServiceContext,
  plan: PlanRow,
  { amount, clientMutationId }: Request,
): string {
  const cents = requireCents('amount', amount, { min: 1 });
  // Called only for its check: the money goes back to the source account, so that account must be
  // connected.
  sourceOf(context, plan);
  const available = availableOf(transfersOf(context, plan));
  // A goal that holds $5 or less can pay out any part of it. High-yield savings below $5 can only
  // be emptied: with 300 cents available, 299 is too small and 300 is accepted.
  const isTooSmall =
    plan.type === 'financial_goal'
      ? cents < SMALLEST_TRANSFER && available > SMALLEST_TRANSFER
      : cents < Math.min(SMALLEST_TRANSFER, available);

  if (cents > available) refuseAmount('This number cannot exceed your available balance.');
  if (isTooSmall) refuseAmount('You must withdraw at least $5.');
  // After withdrawals of 450,000 cents today, 50,000 are left, and a withdrawal of exactly that
  // amount still passes.
  const left = DAILY_WITHDRAWALS - withdrawnToday(context);
  if (cents > left) {
    const advice =
      left > 0
        ? `You can withdraw up to ${dollars(left)} more today.`
        : 'You can withdraw again tomorrow.';
    throw new ServiceError(
      'EXCEED_MAXIMUM_PERIODIC_WITHDRAW_ERROR',
      `For your security, withdrawals are limited to ${shortDollars(DAILY_WITHDRAWALS)} a day. ${advice}`,
    );
  }
  return book(context, plan, {
    direction: 'out',
    cents,
    kind: 'manual',
    requestKey: clientMutationId,
  });
}
