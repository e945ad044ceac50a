/*
 * Formats a range of monthly savings in whole dollars.
 */
import { formatCurrencyForGoal } from './formatCurrencyForGoal';

export interface SavingsRange {
  minSavingsCents: number;
  maxSavingsCents: number;
}

export function formatSavingsRange({ minSavingsCents, maxSavingsCents }: SavingsRange): string {
  if (minSavingsCents <= 0) return 'Up to $50';
  const lower = formatCurrencyForGoal(minSavingsCents);
  const upper = formatCurrencyForGoal(maxSavingsCents);
  // Compares the formatted texts, so amounts that differ only by cents can collapse into one.
  // Otherwise 9400 and 18900 give $94-189, with one dollar sign.
  return lower === upper ? `~${lower}` : `${lower}-${upper.replace('$', '')}`;
}

export const formatMonthlySavings = (goal: { monthlySavings: SavingsRange }): string =>
  formatSavingsRange(goal.monthlySavings);
