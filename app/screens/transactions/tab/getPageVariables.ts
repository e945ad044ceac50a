import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';

/**
 * Large enough that the first screen needs only one page. Not larger, because processing a page
 * interrupts scrolling.
 */
const PAGE_SIZE = 40;

/** Returns the variables that all pages of the list have in common. */
export const getPageVariables = (filters: TransactionListFilters) => ({
  first: PAGE_SIZE,
  ...getTransactionListVariables(filters),
});
