import { requireHousehold, type ServiceContext } from '../../context.ts';
import { startOfMonth } from '../../support/days.ts';
import { amountBudgetedWithRecurring, isSetUp, planOf } from '../budget/plans.ts';
import { enteredEarnings } from '../shell/userAttributes.ts';
import { usualIncome } from './fullMonths.ts';

export const MAX_SPEND_LIMIT = 99_999_900;

export interface MonthLimit {
  /** The first day of the month. */
  month: string;
  amountInCents: number | null;
  incomeFallbackAmountInCents: number;
  spendLimitType: 'budget' | 'spendLimit' | 'income';
}

/**
 * Sets the limit for the month of `day` and for all later months. Earlier months keep their limits.
 */
export function setSpendLimit(context: ServiceContext, day: string, amount: number): void {
  const key = [requireHousehold(context), startOfMonth(day)];
  context.db.prepare('DELETE FROM spend_limits WHERE user_id = ? AND month >= ?').run(...key);
  context.db
    .prepare('INSERT INTO spend_limits (user_id, month, amount) VALUES (?, ?, ?)')
    .run(...key, amount);
}

function ownLimit(context: ServiceContext, month: string): number | null {
  const row = context.db
    .prepare('SELECT amount FROM spend_limits WHERE user_id = ? AND month <= ? ORDER BY month DESC')
    .get(requireHousehold(context), month);
  return (row?.['amount'] as number | undefined) ?? null;
}

/**
 * Returns the amount that a month’s spending is compared with: the budget, the user’s own limit, or
 * the income.
 */
export function spendLimitOf(context: ServiceContext, day: string): MonthLimit {
  const month = startOfMonth(day);
  const plan = planOf(context, month);
  const incomeFallbackAmountInCents =
    plan?.custom_income ?? enteredEarnings(context) ?? usualIncome(context, month);
  const limit = { month, incomeFallbackAmountInCents };
  if (plan && isSetUp(plan)) {
    return { ...limit, amountInCents: amountBudgetedWithRecurring(plan), spendLimitType: 'budget' };
  }
  const amountInCents = ownLimit(context, month);
  return {
    ...limit,
    amountInCents,
    spendLimitType: amountInCents === null ? 'income' : 'spendLimit',
  };
}
