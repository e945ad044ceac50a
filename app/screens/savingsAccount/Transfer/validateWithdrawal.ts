import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Bounds {
  balance: number;
  minimum: number;
  maximum: number;
}

const write = (amount: number) => formatCurrency({ amount });

/**
 * Returns an error message or null. If the balance is below the minimum withdrawal, the user can
 * only withdraw the whole balance.
 */
export function validateWithdrawal(
  cents: number,
  { balance, minimum, maximum }: Bounds,
): string | null {
  if (balance < maximum && cents > balance)
    return `This number cannot exceed your available balance of ${write(balance)}`;
  if (cents > maximum) return `You can withdraw a maximum of ${write(maximum)} per day.`;
  const least = Math.min(minimum, balance);
  return cents <= 0 || cents < least ? `Must be at least ${write(least)}` : null;
}
