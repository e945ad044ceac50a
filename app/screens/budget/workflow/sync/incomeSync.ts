import { useSetAtom } from 'jotai';
import { DateTime } from 'luxon';
import { useEffect, useMemo } from 'react';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { createRecentIncomeTransaction, isInterest } from '~/models/budget/workflowRecords';
import { historyStartAtom, recentIncomeWorkflowAtom } from '../state/atoms';
import { getWholeMonths } from './getWholeMonths';
import { type SyncOptions, useSync } from './useSync';
import { BudgetWorkflowIncomeDocument } from './workflowQueries.generated';

/** Smaller deposits are interest and refunds, not pay. */
const INCOME_THRESHOLD = 2000;

function usePastIncomeTransactionsQuery(options?: SyncOptions) {
  const [{ data, fetching }] = useQuery({
    query: BudgetWorkflowIncomeDocument,
    variables: { ...getWholeMonths(3), incomeThreshold: INCOME_THRESHOLD },
    isEssential: true,
    ...options,
  });
  const rows = useMemoizedNodesFromConnection(data?.viewer?.transactions);
  return {
    data: useMemo(() => rows.filter(({ amount }) => amount < 0), [rows]),
    historyStart: data?.viewer?.historyStart,
    fetching,
  };
}

type Row = ReturnType<typeof usePastIncomeTransactionsQuery>['data'][number];

const toIncome = ({ id, shortName: name, amount, pending, date, ...row }: Row) =>
  createRecentIncomeTransaction({
    id,
    name,
    amount,
    pending,
    date: DateTime.fromISO(date),
    isInterest: isInterest(row),
  });

export function useSyncGraphqlToState(options?: SyncOptions) {
  const { data, historyStart, fetching } = usePastIncomeTransactionsQuery(options);
  useSync(recentIncomeWorkflowAtom, data, toIncome);
  const setHistoryStart = useSetAtom(historyStartAtom);
  useEffect(() => {
    if (historyStart) setHistoryStart(DateTime.fromISO(historyStart));
  }, [historyStart, setHistoryStart]);
  return { fetching };
}
