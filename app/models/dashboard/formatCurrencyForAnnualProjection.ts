import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';

const FIFTY_DOLLARS = 5000;

/** Projects a month’s savings to one year, rounded to whole dollars. */
export function formatCurrencyForAnnualProjection(monthlyCents: number) {
  const annualProjectionCents = Math.round((monthlyCents * 12) / 100) * 100;
  return {
    annualProjectionCents,
    formattedAnnualProjectionText:
      annualProjectionCents < FIFTY_DOLLARS
        ? 'up to $50'
        : `approximately ${formatCurrencyForGoal(annualProjectionCents)}`,
  };
}

/**
 * Returns dollars, rounded down to a multiple of 50, because analytics services must not receive
 * exact amounts.
 */
export const floorByFiftyDollars = (cents: number): number =>
  Math.floor(cents / FIFTY_DOLLARS) * 50;
