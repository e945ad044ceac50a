import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';

/** More than is in sight and loaded ahead, so that the first page comes alone. */
const PAGE_SIZE = 40;

/** Whoever scrolls on goes far, and every answer costs a moment, however little it brings. */
export const LATER_PAGES = { first: 100 };

/** What the list's pages have in common. */
export const getPageVariables = (filters: TransactionListFilters) => ({
  first: PAGE_SIZE,
  ...getTransactionListVariables(filters),
});
