import { useMemo } from 'react';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { Route } from '~/navigation/helpers/Route';
import { getManageBudgetUIData } from './getManageBudgetUIData';
import { useManageBudgetQuery } from './useManageBudgetQuery';

export function useManageBudgetUI(conversionScreen: string) {
  const { data, fetching } = useManageBudgetQuery();
  // `source` selects the navigation stack for the links in a budget editor. The two screens below
  // belong to the budget modal, which has its own stack.
  const source =
    conversionScreen === Route.AppModal_Budget ||
    conversionScreen === Route.Budget_TransactionCategoryV2
      ? AddEditCategoryBudgetSource.ManageBudget
      : AddEditCategoryBudgetSource.CategoryScreen;
  const uiData = useMemo(() => getManageBudgetUIData(data?.viewer, source), [data, source]);
  // Keeps showing the data while it is reloaded after an edit.
  return { fetching: fetching && !uiData, uiData };
}
