/*
 * Builds the request variables of the transaction list from the subject, the converted filters,
 * the sort order and a fixed page size. The object literal is new on each render, which is why it
 * goes through `useStableValue`.
 */
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { useStableValue } from '~/utilities/react/useStableValue';
import { useScreenVariables } from '../useScreenVariables';

/** The category, tag or merchant whose transactions are listed. */
export interface ListSubject {
  transactionCategoryIds?: string[];
  transactionTagIds?: string[];
  serviceIds?: string[];
}

const PAGE_SIZE = 50;

export const useTransactionFilterListVariables = (
  subject: ListSubject,
  filters: TransactionListFilters,
) =>
  useStableValue({
    ...subject,
    ...useScreenVariables(filters),
    sort: filters.sort as string,
    pageSize: PAGE_SIZE,
  });
