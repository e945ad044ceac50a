import { formatCurrency } from './formatCurrency';

/**
 * Formats the amount of an upcoming transaction. Income has a negative amount and is shown with a
 * plus sign. Cents are omitted from $100 on.
 */
export function formatUpcomingAmount(amount: number | null | undefined): string {
  if (amount == null) return '';
  const size = Math.abs(amount);
  const text = formatCurrency({ amount: size, shorten: size < 10_000 ? null : 'dollars' });
  return `${amount < 0 ? '+ ' : ''}${text}`;
}
