import { formatCurrency } from './formatCurrency';

/** Formats cents as whole dollars, for cards and summaries. */
export const formatWholeAmount = (amount: number): string =>
  formatCurrency({ amount, shorten: 'dollars' });
