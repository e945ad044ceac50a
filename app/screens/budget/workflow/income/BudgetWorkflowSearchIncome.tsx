/*
 * Lets the user search for deposits and add the ticked ones to the income list. The typed text
 * goes to the query, and its results are written to a search store. The list is drawn from that
 * store and not from the query, so ticks outlast a change of the search text. Save hands the
 * ticked deposits to the income state and then leaves the screen.
 */
import { useState } from 'react';
import { Box, Input, Text } from '~/component-library';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton } from '../frame/footerControls';
import { useResetCounter } from '../state/useResetCounter';
import { IncomeContentRowFormList } from './IncomeContentRowFormList';
import {
  useBudgetWorkflowSearchState,
  useSyncSearchTransactionToState,
} from './useBudgetWorkflowSearchState';
import { useSearchTransactionsGraphql } from './useSearchTransactionsGraphql';
import { useUIBudgetWorkflowTransactionState } from './useUIBudgetWorkflowTransactionState';

interface Props {
  /**
   * Only the keys matter. Pass the same object between renders: the results are memoized on it,
   * and a new one makes the sync effect write to the store again.
   */
  excludedTransactionIdsDict: Record<string, unknown>;
  navigateBackToIncomeScreen: () => void;
}

function useTransactionSearchState() {
  const [searchText, onChange] = useState('');
  return { searchText, formProps: { value: searchText, onChange, error: null, required: false } };
}

function useUIBudgetWorkflowSearchState(navigateBackToIncomeScreen: () => void) {
  const {
    searchTransactions: transactions,
    toggleTransaction,
    saveCheckedTransactions,
  } = useBudgetWorkflowSearchState();
  return {
    uiSections: useUIBudgetWorkflowTransactionState({
      transactions,
      toggleTransaction,
      hidesTotals: true,
    }),
    // Saving comes first, so the income state has been given the deposits before the screen
    // changes.
    copyTransactionsToStateAndNavigateBack: (): void => {
      saveCheckedTransactions();
      navigateBackToIncomeScreen();
    },
  };
}

export function BudgetWorkflowSearchIncome({
  excludedTransactionIdsDict,
  navigateBackToIncomeScreen,
}: Props) {
  const { searchText, formProps } = useTransactionSearchState();
  // An empty text is sent as a null query. The fetching flag also covers the loading of accounts,
  // which keeps the "No other deposits" message away until then.
  const { transactions, fetching } = useSearchTransactionsGraphql({
    searchTerm: searchText,
    excludedTransactionIdsDict,
  });
  const { uiSections, copyTransactionsToStateAndNavigateBack: save } =
    useUIBudgetWorkflowSearchState(navigateBackToIncomeScreen);
  useResetCounter('checkedFromFindTransactions');
  useSyncSearchTransactionToState(transactions);

  return (
    <BudgetWorkFlowTemplate footer={<ContinueButton label="Save" onPress={save} />}>
      <Box ph={3} pv={2}>
        <Input.Text
          placeholder="Search your transactions..."
          accessibilityLabel="Search your transactions"
          formProps={formProps}
        />
      </Box>
      <IncomeContentRowFormList uiSections={uiSections} showsAccounts />
      {!fetching && transactions.length === 0 && (
        <Text.ParagraphRegular p={3} align="center" color="qz-color-text-subtle">
          No other deposits found in the last three months.
        </Text.ParagraphRegular>
      )}
    </BudgetWorkFlowTemplate>
  );
}
