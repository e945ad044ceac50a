import { useMemo } from 'react';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { Route } from '~/navigation/helpers/Route';
import { getManageBudgetUIData } from './getManageBudgetUIData';
import { useManageBudgetQuery } from './useManageBudgetQuery';

export function useManageBudgetUI(conversionScreen: string) {
  const { data, fetching } = useManageBudgetQuery();
  // Outside the budget modal there is no stack of its own for an editor's links to open on.
  const source =
    conversionScreen === Route.AppModal_Budget ||
    conversionScreen === Route.Budget_TransactionCategoryV2
      ? AddEditCategoryBudgetSource.ManageBudget
      : AddEditCategoryBudgetSource.CategoryScreen;
  const uiData = useMemo(() => getManageBudgetUIData(data?.viewer, source), [data, source]);
  // What is asked for again after an edit stays on the screen meanwhile.
  return { fetching: fetching && !uiData, uiData };
}
