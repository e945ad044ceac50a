/*
 * Formats a bare number with the default options of `formatTransactionAmount`.
 */
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';

export const createFormattedTransactionAmount = (amount: number): string =>
  formatTransactionAmount({ amount });
