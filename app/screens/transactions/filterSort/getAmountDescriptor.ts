/*
 * Turns an amount filter into the text for its row, trying an exact amount first, then a range,
 * then a single bound.
 */
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { formatCurrency } from '~/utilities/money/formatCurrency';

/**
 * Takes cents and drops them for whole dollars: 5000 gives "$50", 1050 gives "$10.50". Null is
 * written as $0.
 */
const write = (amount: number | null | undefined): string =>
  formatCurrency({ amount: amount ?? 0, shorten: 'dollarsIfEven' });

/** Describes an amount filter, for example "Between $5-$10.50". */
export function getAmountDescriptor(filter: AmountFilter): string {
  const { allAmounts, eqAmount, gteAmount, ltAmount } = filter;
  // Compares with undefined because 0 is a valid amount that a truthiness check would skip.
  if (eqAmount !== undefined) return `Exactly ${write(eqAmount)}`;
  // Has to come before the checks for a single bound, or a range would be described as "Less Than"
  // its upper end.
  if (ltAmount !== undefined && gteAmount !== undefined) {
    return `Between ${write(gteAmount)}-${write(ltAmount)}`;
  }
  if (ltAmount !== undefined) return `Less Than ${write(ltAmount)}`;
  if (gteAmount !== undefined) return `Greater Than ${write(gteAmount)}`;
  return allAmounts ? 'All' : '';
}
