/*
 * Works out a goal's milestones from its ledger: the first, second and tenth deposit, and four
 * shares of the target. Each one combines the day it was achieved, or null, with the progress so
 * far and what is left.
 */
import type { GoalMilestone, GoalMilestones } from '../../schema.generated.ts';
import { balanceOf, isDeposit, signedCents } from '../savingsAccount/figures.ts';
import type { TransferRow } from '../savingsAccount/rows.ts';
import type { GoalRow } from './rows.ts';

/**
 * A date forces 100 percent, so a later withdrawal does not undo a milestone. Rounding down keeps
 * 99.9 percent at 99 until it is achieved. `needs` must be above zero.
 */
const progressOf = (achievedDate: string | null, has: number, needs: number) => ({
  achievedDate,
  progressPercent: achievedDate ? 100 : Math.floor((has * 100) / needs),
});

/**
 * The deposit at position `count` supplies the date. Three deposits out of ten give no date, 30
 * percent and 7 to go.
 */
function depositMilestone(deposits: TransferRow[], count: number): GoalMilestone {
  return {
    ...progressOf(deposits[count - 1]?.made_on ?? null, deposits.length, count),
    depositsToAchieve: Math.max(0, count - deposits.length),
  };
}

/**
 * Returns the day on which the goal’s savings reached `cents`. If they were already that high when
 * the target was set, returns that day.
 */
function dayOfReaching(goal: GoalRow, ledger: TransferRow[], cents: number): string | null {
  // Transfers made before the target was set count only as one opening balance, so their own dates
  // are never returned.
  let balance = balanceOf(ledger.filter(({ id }) => id <= goal.target_set_after));
  if (balance >= cents) return goal.target_set_on;
  for (const transfer of ledger.filter(({ id }) => id > goal.target_set_after)) {
    balance += signedCents(transfer);
    if (balance >= cents) return transfer.made_on;
  }
  return null;
}

export function milestonesOf(goal: GoalRow, ledger: TransferRow[]): GoalMilestones {
  const deposits = ledger.filter(isDeposit);
  const saved = balanceOf(ledger);
  const share = (percent: number): GoalMilestone | null => {
    if (!goal.plan?.target_cents) return null;
    // Rounds up, so that a share is not reached a fraction too early: 25 percent of 110,001 is
    // 27,500.25 and needs 27,501 cents.
    const cents = Math.ceil((goal.plan.target_cents * percent) / 100);
    const day = dayOfReaching(goal, ledger, cents);
    return { ...progressOf(day, saved, cents), centsToAchieve: day ? 0 : cents - saved };
  };
  return {
    goalCreated: { achievedDate: goal.created_on, progressPercent: 100 },
    madeFirstContribution: depositMilestone(deposits, 1),
    madeSecondContribution: depositMilestone(deposits, 2),
    madeTenthContribution: depositMilestone(deposits, 10),
    saved25Percent: share(25),
    saved50Percent: share(50),
    saved75Percent: share(75),
    completedGoal: share(100),
  };
}
