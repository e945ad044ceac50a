import { formatCurrency } from './formatCurrency';

/** Cents as cards and summaries show them: to the dollar. */
export const formatWholeAmount = (amount: number): string =>
  formatCurrency({ amount, shorten: 'dollars' });
