/*
 * Joins the grouped deposits with the toggle handler to give the rows that the list draws.
 * Grouping is memoized on the transactions, while the handlers are attached on each render and so
 * call the current toggleTransaction.
 */
import { useMemo } from 'react';
import type { RecentIncomeTransaction, Records } from '~/models/budget/workflowRecords';
import { getIncomeSections } from './getIncomeSections';

interface Options {
  transactions: Records<RecentIncomeTransaction>;
  toggleTransaction: (id: string) => void;
  /**
   * Replaces the total in each header with null; the rows stay the same.
   */
  hidesTotals?: boolean;
}

export type IncomeSection = ReturnType<typeof useUIBudgetWorkflowTransactionState>[number];

export const useUIBudgetWorkflowTransactionState = ({
  transactions,
  toggleTransaction,
  hidesTotals,
}: Options) =>
  useMemo(() => getIncomeSections(transactions), [transactions]).map(
    ({ sectionHeader, contentRows }) => ({
      sectionHeader: {
        ...sectionHeader,
        rightLabel: hidesTotals ? null : sectionHeader.rightLabel,
      },
      contentRows: contentRows.map(({ selected, ...row }) => ({
        ...row,
        formProps: { selected, onChange: () => toggleTransaction(row.key) },
      })),
    }),
  );
