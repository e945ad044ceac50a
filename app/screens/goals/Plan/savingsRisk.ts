/*
 * Converts between a savings rate in percent and a monthly amount in cents, rates how demanding a
 * rate is, and words the completion date.
 */
import type { DateTime } from 'luxon';
import { formatDate } from '~/utilities/dates/formatDate';

/** The upper end of each risk level on the slider, in percent of the monthly income. */
export const RISK_BOUNDS = { goodStart: 5, comfortable: 15, unaffordable: 45 } as const;

/**
 * Must stay in ascending order, because `find` and `findLast` below stop at the first match.
 * `Object.values` keeps the order of declaration.
 */
const BOUNDS = Object.values(RISK_BOUNDS);

/**
 * Each bound belongs to its own level, so 5 is still "goodStart". Rates above 45 remain
 * "unaffordable".
 */
export function getRisk(percent: number): keyof typeof RISK_BOUNDS {
  if (percent <= RISK_BOUNDS.goodStart) return 'goodStart';
  return percent <= RISK_BOUNDS.comfortable ? 'comfortable' : 'unaffordable';
}

/**
 * Goes to the next bound strictly above, so 5 gives 15. From 45 upward there is none, and 60.5
 * gives 60.
 */
export const getHigherRiskPercent = (percent: number): number =>
  BOUNDS.find((bound) => percent < bound) ?? Math.floor(percent);

/**
 * Goes to the next bound strictly below, so 15 gives 5, and 5 or less gives 0.
 */
export const getLowerRiskPercent = (percent: number): number =>
  BOUNDS.findLast((bound) => percent > bound) ?? 0;

export const isGreaterThanZero = (value: number | null | undefined): value is number =>
  Number.isFinite(value) && (value ?? 0) > 0;

/**
 * Without an amount, the selected rate applies, with 0 replaced by 0.5 as in `getMonthlyAmount`.
 * Otherwise the result is rounded down: 200_000 of 600_000 gives 33.
 */
export function calculatePercent(
  amount: number | null,
  income: number | null | undefined,
  selectedPercent: number,
): number {
  // Also prevents a division by 0.
  if (!isGreaterThanZero(income)) return 100;
  return amount === null ? selectedPercent || 0.5 : Math.floor((amount * 100) / income);
}

/** Returns the amount in cents, rounded to whole dollars. The minimum is $1. */
export const getMonthlyAmount = (income: number, selectedPercent: number): number =>
  Math.max(1, Math.round((income * (selectedPercent || 0.5)) / 10_000)) * 100;

/**
 * Abbreviated months get a period, as in "Jan. 2027". In "May 2027" the short and the full name
 * are equal, so there is none.
 */
export function formatCompletionDate(date: DateTime): string {
  const month = formatDate(date, 'MMM');
  return `You’ll reach your goal ${month}${formatDate(date, 'MMMM') === month ? '' : '.'} ${date.year}`;
}
