/*
 * Fits budget amounts to what the budget screens can use: a permitted range, a position along a
 * length, or a rounded chart scale.
 */
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { MAX_BUDGET_AMOUNT } from './budgetConstants';

export const clampBudgetAmount = (amount: number): number =>
  Math.min(Math.max(amount, 0), MAX_BUDGET_AMOUNT);

/** Rounds halves up. Adding 0 turns `-0` into `0`. */
export const toNearestN = (x: number, n: number): number => Math.round(x / n) * n + 0;

/**
 * Rounds down to whole units of the maximum. Position 50 of 200 with a maximum of 1,000 gives 250.
 * `length` must not be 0.
 */
export const discretizePixelsToDollars = (
  position: number,
  length: number,
  maximumDollars: number,
): number => Math.floor((maximumDollars / length) * position);

/**
 * Pairs of a lower limit and a rounding step. The largest limit comes first because the search
 * stops at the first match: 1,234,567 is rounded to 1,200,000. Amounts below 100,000 stay
 * unrounded.
 */
const SCALE_STEPS = [
  [1_000_000_000, 100_000_000],
  [100_000_000, 10_000_000],
  [1_000_000, 100_000],
  [100_000, 10_000],
] as const;

export function formatForSummaryChartScale(amount: number): string {
  const step = SCALE_STEPS.find(([atLeast]) => amount >= atLeast)?.[1];
  return formatScaledAmount(step ? toNearestN(amount, step) : amount);
}
