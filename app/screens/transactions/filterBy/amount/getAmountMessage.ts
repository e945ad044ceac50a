/*
 * Checks the bounds of an amount filter, both for the error text and for the question whether the
 * filter can be applied.
 */
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { AMOUNT_MAXIMUM, isAmountGreaterThanMax } from '../../isAmountGreaterThanMax';

/**
 * Equal amounts count as out of order: 500 and 500 give true. If either bound is null or
 * undefined, there is nothing to compare.
 */
const isOutOfOrder = ({ gteAmount, ltAmount }: AmountFilter): boolean =>
  gteAmount != null && ltAmount != null && gteAmount >= ltAmount;

/**
 * Drops only undefined bounds. A null stays in the list, since it marks a field of the chosen kind
 * that is still empty.
 */
const getBounds = ({ eqAmount, gteAmount, ltAmount }: AmountFilter) =>
  [eqAmount, ltAmount, gteAmount].filter((amount) => amount !== undefined);

/** Returns an error message for the amounts, or an empty text if they are valid. */
export function getAmountMessage(filter: AmountFilter): string {
  if (getBounds(filter).some(isAmountGreaterThanMax)) {
    const maximum = formatWholeAmount(AMOUNT_MAXIMUM);
    return `Amount must be less than ${maximum}`;
  }
  return isOutOfOrder(filter) ? 'Minimum amount must be less than maximum amount' : '';
}

/**
 * `{ allAmounts: true }` has no bounds, so `every` holds for the empty list and the filter is
 * complete.
 */
export const isAmountFilterComplete = (filter: AmountFilter): boolean =>
  getBounds(filter).every((amount) => amount !== null) && !getAmountMessage(filter);
