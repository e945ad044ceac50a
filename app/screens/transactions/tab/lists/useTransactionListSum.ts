import { useEffect, useRef } from 'react';
import { equalByValue } from '~/utilities/values/equalByValue';
import { useQuery } from '~/graphql/useQuery';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getSumVariables } from './getSumVariables';
import { TransactionListSumDocument } from './TransactionListSum.generated';

type Items = readonly { id: string; date: string }[];

interface Options {
  filters: TransactionListFilters;
  /** The month's items, at least one. */
  transactions: Items;
  query?: string | null | undefined;
}

/** Scrolling on only adds to a month, whose sum has always been that of all of it. */
const isContinued = (before: Items, now: Items): boolean =>
  before.length <= now.length &&
  before.every((item, index) => item === now[index] || equalByValue(item, now[index]));

/** A month's total in cents, as the service sees it: the list has only read a part. */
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
