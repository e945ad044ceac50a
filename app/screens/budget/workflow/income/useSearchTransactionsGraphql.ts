import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { createRecentIncomeTransaction, isInterest } from '~/models/budget/workflowRecords';
import { getWholeMonths } from '../sync/getWholeMonths';
import {
  BudgetWorkflowSearchIncomeAccountsDocument,
  BudgetWorkflowSearchIncomeDocument,
} from './BudgetWorkflowSearchIncome.generated';

interface Search {
  searchTerm: string;
  excludedTransactionIdsDict: Record<string, unknown>;
}

/**
 * Searches the deposits to checking and savings accounts. Omits deposits that are already listed or
 * categorized as income.
 */
export function useSearchTransactionsGraphql({ searchTerm, excludedTransactionIdsDict }: Search) {
  const [found] = useQuery({
    query: BudgetWorkflowSearchIncomeAccountsDocument,
    isEssential: true,
  });
  const accounts = useMemoizedNodesFromConnection(found.data?.viewer?.accounts).map(({ id }) => id);

  const [{ data, previousData, fetching }] = useQuery({
    query: BudgetWorkflowSearchIncomeDocument,
    variables: { ...getWholeMonths(3), accounts, query: searchTerm || null },
    // Waits for the accounts, because the service searches all accounts if the list is empty.
    pause: accounts.length === 0,
    isEssential: true,
  });
  // While the user types, the results of the previous text stay visible.
  const nodes = useMemoizedNodesFromConnection((data ?? previousData)?.viewer?.transactions);

  const transactions = useMemo(
    () =>
      nodes
        .filter(
          ({ id, category }) =>
            category?.iconKey !== 'income' && !(id in excludedTransactionIdsDict),
        )
        .map(({ id, amount, shortName, pending, date, account, category, ...row }) =>
          createRecentIncomeTransaction({
            id,
            amount,
            pending,
            name: shortName,
            date: DateTime.fromISO(date),
            accountName: account?.name,
            transactionCategory: category?.iconKey ?? 'other',
            isInterest: isInterest(row),
            checked: false,
          }),
        ),
    [nodes, excludedTransactionIdsDict],
  );
  return { transactions, fetching: found.fetching || fetching };
}
