import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';

const FIFTY_DOLLARS = 5000;

/** What a month's savings come to in a year, to the dollar. */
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

/** In dollars, and coarse enough to tell the event services. */
export const floorByFiftyDollars = (cents: number): number =>
  Math.floor(cents / FIFTY_DOLLARS) * 50;
