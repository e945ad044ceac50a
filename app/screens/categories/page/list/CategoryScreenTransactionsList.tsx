/*
 * Joins the content above the list with the paginated transactions. The subject and the filters
 * become the query variables, while the chart or filter card, the heading and the refund banner
 * form one header element.
 */
import type { ReactNode } from 'react';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { FilteredTransactionListPaginatedQuery } from './FilteredTransactionListPaginatedQuery';
import { TransactionsHeading } from './TransactionsHeading';
import {
  type ListSubject,
  useTransactionFilterListVariables,
} from './useTransactionFilterListVariables';

interface Props {
  subject: ListSubject;
  filters: TransactionListFilters;
  /**
   * Null while the totals load, which is distinct from a loaded count of 0.
   */
  totalNumberOfTransactions: number | null;
  figuresError: Error | undefined;
  /** The content above the list, such as the chart. It scrolls with the transactions. */
  children: ReactNode;
  refundBanner: ReactNode;
  readOnly?: boolean | undefined;
  onRefresh: () => void;
}

export function CategoryScreenTransactionsList({
  subject,
  filters,
  children,
  refundBanner,
  ...list
}: Props) {
  const variables = useTransactionFilterListVariables(subject, filters);
  // Passed to the list instead of being rendered above it, so that it scrolls away with the rows.
  const header = (
    <>
      {children}
      <TransactionsHeading sort={filters.sort} />
      {refundBanner}
    </>
  );
  return <FilteredTransactionListPaginatedQuery {...list} variables={variables} header={header} />;
}
