import { formatCurrency } from '~/utilities/money/formatCurrency';
import { MIN_SOURCE_BALANCE_CENTS_OPTIONS, MIN_SOURCE_BALANCE_MINIMA } from './goalConstants';

const CUSHION_CENTS = 5000;

/**
 * Returns the smallest balance that a savings plan must leave in its source account, always more
 * than a month’s savings.
 */
export function getMinimumSourceBalanceCents(monthlySavingsCents: number | null): number {
  if (monthlySavingsCents === null || monthlySavingsCents < MIN_SOURCE_BALANCE_MINIMA)
    return MIN_SOURCE_BALANCE_MINIMA;
  return (
    MIN_SOURCE_BALANCE_CENTS_OPTIONS.find((step) => step > monthlySavingsCents) ??
    monthlySavingsCents + CUSHION_CENTS
  );
}

export function validateMinimumSourceBalanceCents(plan: {
  minSourceBalanceCents: number;
  monthlySavingsCents: number | null;
}): string | null {
  const amount = getMinimumSourceBalanceCents(plan.monthlySavingsCents);
  return plan.minSourceBalanceCents < amount
    ? `Must be at least ${formatCurrency({ amount })}`
    : null;
}
