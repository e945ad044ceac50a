import { formatCurrency } from './formatCurrency';

/** Formats cents for narrow places. Thousands and millions become "$1.2k" and "$3M". */
export const formatScaledAmount = (amount: number): string =>
  formatCurrency({ amount, shorten: 'scale' });
