import { formatCurrency } from './formatCurrency';

/** Money that comes in has a negative amount; from a hundred dollars on, cents don't matter. */
export function formatUpcomingAmount(amount: number | null | undefined): string {
  if (amount == null) return '';
  const size = Math.abs(amount);
  const text = formatCurrency({ amount: size, shorten: size < 10_000 ? null : 'dollars' });
  return `${amount < 0 ? '+ ' : ''}${text}`;
}
