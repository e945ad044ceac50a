/*
 * Lets the user look for deposits by text and tick those that count as income. The typed term goes
 * to the search query, whose results are copied into the workflow's search state as the visible
 * transactions. The rows are drawn from that state and not from the query's answer, so ticks and
 * results meet in one place.
 */
import { useLayoutEffect, useState } from 'react';
import { Box, Input, Text } from '~/component-library';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton } from '../frame/footerControls';
import { useCountAfresh } from '../state/useCountAfresh';
import { IncomeContentRowFormList } from './IncomeContentRowFormList';
import { useBudgetWorkflowSearchState } from './useBudgetWorkflowSearchState';
import { useSearchTransactionsGraphql } from './useSearchTransactionsGraphql';

interface Props {
  excludedTransactionIdsDict: Record<string, unknown>;
  navigateBackToIncomeScreen: () => void;
}

export function BudgetWorkflowSearchIncome({
  excludedTransactionIdsDict,
  navigateBackToIncomeScreen,
}: Props) {
  const [searchTerm, setSearchTerm] = useState('');
  const { transactions, fetching } = useSearchTransactionsGraphql({
    searchTerm,
    excludedTransactionIdsDict,
  });
  const { searchTransactions, setVisibleTransactions, toggleTransaction, saveCheckedTransactions } =
    useBudgetWorkflowSearchState();

  useCountAfresh('checkedFromFindTransactions');
  // A layout effect copies new results into the state before the screen is painted. The array has
  // to keep its identity while the results are the same, as a fresh one would run this again after
  // each render.
  useLayoutEffect(
    () => setVisibleTransactions(transactions),
    [transactions, setVisibleTransactions],
  );

  // The ticks are stored first and the screen is left second.
  const save = (): void => {
    saveCheckedTransactions();
    navigateBackToIncomeScreen();
  };

  return (
    <BudgetWorkFlowTemplate footer={<ContinueButton label="Save" onPress={save} />}>
      <Box ph={3} pv={2}>
        <Input.Text
          placeholder="Search your transactions..."
          accessibilityLabel="Search your transactions"
          formProps={{ value: searchTerm, onChange: setSearchTerm, error: null, required: false }}
        />
      </Box>
      <IncomeContentRowFormList
        transactions={searchTransactions}
        toggleTransaction={toggleTransaction}
        hidesTotals
      />
      {!fetching && transactions.length === 0 && (
        <Text.ParagraphRegular p={3} align="center" color="qz-color-text-subtle">
          No other deposits found in the last three months.
        </Text.ParagraphRegular>
      )}
    </BudgetWorkFlowTemplate>
  );
}
