import { useEffect, useRef } from 'react';
import { equalByValue } from '~/utilities/values/equalByValue';
import { useQuery } from '~/graphql/useQuery';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getSumVariables } from './getSumVariables';
import { TransactionListSumDocument } from './TransactionListSum.generated';

type Items = readonly { id: string; date: string }[];

interface Options {
  filters: TransactionListFilters;
  /**
   * The loaded transactions of a single month. The first one determines which month to add up, so
   * the list must not be empty.
   */
  transactions: Items;
  query?: string | null | undefined;
}

/**
 * Whether the only change is that the next page has loaded. The month's total already includes all
 * pages, so it is not requested again.
 */
const isContinued = (before: Items, now: Items): boolean =>
  before.length <= now.length &&
  before.every((item, index) => item === now[index] || equalByValue(item, now[index]));

/**
 * Requests a month's total in cents from the service, because the list may have loaded only a part
 * of the month.
 */
export function useTransactionListSum({ filters, transactions, query }: Options) {
  const [first] = transactions;
  if (!first) throw new Error('useTransactionListSum needs at least one transaction');
  const [{ data, error, fetching }, refetch] = useQuery({
    query: TransactionListSumDocument,
    variables: getSumVariables(first.date, filters, query),
  });

  const known = useRef({ transactions, filters, query });
  useEffect(() => {
    const before = known.current;
    known.current = { transactions, filters, query };
    const isSameList = before.filters === filters && before.query === query;
    if (isSameList && !isContinued(before.transactions, transactions)) refetch();
  }, [transactions, filters, query, refetch]);

  return { amountSum: data?.viewer?.transactionAmountSum, error, fetching, refetch };
}
