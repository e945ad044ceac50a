/*
 * Derives summary figures from the transfer ledgers: one set for all open goals together and a
 * projection for a single goal. Nothing is stored, so the figures follow each new transfer.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import type { FinancialGoalHighlights, SavingsProjection } from '../../schema.generated.ts';
import { addDays } from '../../support/days.ts';
import { monthlySavingsOf } from '../savingsAccount/automaticDeposits.ts';
import { balanceOf, isDeposit } from '../savingsAccount/figures.ts';
import { goals, ledgerOf, type GoalRow } from './rows.ts';

const MONTHS_PROJECTED = 6;

export function highlightsOf(context: ServiceContext): FinancialGoalHighlights {
  // Joining the ledgers goal by goal mixes up the order of transfers. Sorting by id restores it,
  // so that `findLast` finds the latest deposit of all goals.
  const ledger = goals(context)
    .flatMap((goal) => ledgerOf(context, goal))
    .sort((a, b) => a.id - b.id);
  // The comparison below excludes this day, which leaves 30 days including today: on 31 March the
  // cut-off is 1 March, and 2 to 31 March count.
  const cutOff = addDays(todayOf(context), -30);
  return {
    depositStreak: ledger.filter(isDeposit).length,
    savedLast30DaysCents: balanceOf(ledger.filter(({ made_on: day }) => day > cutOff)),
    lastDepositAmountCents: ledger.findLast(isDeposit)?.cents ?? 0,
  };
}

/**
 * Estimates how much the goal will contain after `MONTHS_PROJECTED` months. Automatic deposits end
 * once the target is reached, so they add nothing beyond it.
 */
export function projectionOf(context: ServiceContext, goal: GoalRow): SavingsProjection {
  const ledger = ledgerOf(context, goal);
  const saved = balanceOf(ledger);
  const projected = saved + monthlySavingsOf(context, goal.plan).maxSavingsCents * MONTHS_PROJECTED;
  // With 50,000 saved, 20,000 a month and a target of 60,000, the projection of 170,000 is cut to
  // 60,000. Savings already above the target are kept, and an open goal has no limit.
  return {
    projectedAmountCents: Math.max(saved, Math.min(projected, goal.plan?.target_cents ?? Infinity)),
    monthsProjected: MONTHS_PROJECTED,
    isProjectionBasedOnCurrentSavingsRate: ledger.some(isDeposit),
  };
}
