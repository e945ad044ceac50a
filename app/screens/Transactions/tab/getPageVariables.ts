import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';

/** Little, so that it is there soon, and more than a quick finger passes before the next page comes. */
const PAGE_SIZE = 40;

/** Whoever scrolls on goes far, and every answer costs a moment, however little it brings. */
export const LATER_PAGES = { first: 100 };

/** What the list's pages have in common. */
export const getPageVariables = (filters: TransactionListFilters) => ({
  first: PAGE_SIZE,
  ...getTransactionListVariables(filters),
});
