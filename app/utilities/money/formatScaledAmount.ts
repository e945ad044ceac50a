import { formatCurrency } from './formatCurrency';

/** Cents where room is short: thousands and millions as "$1.2k" and "$3M". */
export const formatScaledAmount = (amount: number): string =>
  formatCurrency({ amount, shorten: 'scale' });
