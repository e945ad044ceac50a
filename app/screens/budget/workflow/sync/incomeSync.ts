import { useSetAtom } from 'jotai';
import { DateTime } from 'luxon';
import { useEffect, useMemo } from 'react';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import {
  createRecentIncomeTransaction,
  isInterest,
  listIncome,
} from '~/models/budget/workflowRecords';
import { historyStartAtom, recentIncomeWorkflowAtom } from '../state/atoms';
import { getWholeMonths } from './getWholeMonths';
import type { SyncOptions } from './useSync';
import { BudgetWorkflowIncomeDocument } from './workflowQueries.generated';

/**
 * In cents. The setup does not suggest deposits below this amount as income, because they are
 * usually interest or refunds.
 */
const INCOME_THRESHOLD = 2000;

function usePastIncomeTransactionsQuery(options?: SyncOptions) {
  const months = getWholeMonths(3);
  const [{ data, fetching }] = useQuery({
    query: BudgetWorkflowIncomeDocument,
    variables: { ...months, incomeThreshold: INCOME_THRESHOLD },
    isEssential: true,
    ...options,
  });
  const rows = useMemoizedNodesFromConnection(data?.viewer?.transactions);
  return {
    data: useMemo(() => rows.filter(({ amount }) => amount < 0), [rows]),
    firstDay: months.startingDate,
    isAnswered: Boolean(data?.viewer),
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
  const { data, firstDay, isAnswered, historyStart, fetching } =
    usePastIncomeTransactionsQuery(options);
  const setIncome = useSetAtom(recentIncomeWorkflowAtom);
  // `listIncome` also removes deposits that are now too old. They may remain from a setup in an
  // earlier month.
  useEffect(() => {
    if (isAnswered)
      setIncome((all) => listIncome(all, data.map(toIncome), DateTime.fromISO(firstDay)));
  }, [data, firstDay, isAnswered, setIncome]);
  const setHistoryStart = useSetAtom(historyStartAtom);
  useEffect(() => {
    if (historyStart) setHistoryStart(DateTime.fromISO(historyStart));
  }, [historyStart, setHistoryStart]);
  return { fetching };
}
