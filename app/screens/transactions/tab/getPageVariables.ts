import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';

/**
 * More than is in sight and loaded ahead, so that the first page comes alone, and no more: taking a
 * page in holds up a scrolling list.
 */
const PAGE_SIZE = 40;

/** What the list's pages have in common. */
export const getPageVariables = (filters: TransactionListFilters) => ({
  first: PAGE_SIZE,
  ...getTransactionListVariables(filters),
});
