import { useMemo } from 'react';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { Route } from '~/navigation/helpers/Route';
import { getManageBudgetUIData } from './getManageBudgetUIData';
import { useManageBudgetQuery } from './useManageBudgetQuery';

export function useManageBudgetUI(conversionScreen: string) {
  const { data, fetching } = useManageBudgetQuery();
  // Links in a budget editor open in the navigation stack of `source`. The budget modal has its own
  // stack, and all other screens share one.
  const source =
    conversionScreen === Route.AppModal_Budget ||
    conversionScreen === Route.Budget_TransactionCategoryV2
      ? AddEditCategoryBudgetSource.ManageBudget
      : AddEditCategoryBudgetSource.CategoryScreen;
  const uiData = useMemo(() => getManageBudgetUIData(data?.viewer, source), [data, source]);
  // Keeps showing the data while it is reloaded after an edit.
  return { fetching: fetching && !uiData, uiData };
}
