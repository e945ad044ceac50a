import { formatCurrency } from './formatCurrency';

/**
 * Formats cents as whole dollars. Only amounts below one dollar keep their cents, such as "$0.50".
 */
export const formatWholeAmount = (amount: number): string =>
  formatCurrency({ amount, shorten: 'dollars' });
