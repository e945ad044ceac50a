import { getShareOfIncome } from './getShareOfIncome';

interface Period {
  netIncome: number;
  currentEarned: number;
  isThisMonth: boolean;
}

/**
 * Describes the remaining income as a percentage. Returns null for the current month, because it is
 * not over yet.
 */
export function getNetIncomeDescription({ netIncome, currentEarned, isThisMonth }: Period) {
  const percent = getShareOfIncome(netIncome, currentEarned);
  if (isThisMonth || percent === null) return null;
  if (netIncome === 0) return 'Your spend & income are equal.';
  const shown = Math.abs(percent) >= 10 ? Math.round(percent) : Math.round(percent * 10) / 10;
  return netIncome > 0
    ? `That's ${shown}% left for savings & debt.`
    : `You spent ${Math.abs(shown)}% more than you earned.`;
}
