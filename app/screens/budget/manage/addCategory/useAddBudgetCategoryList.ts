/*
 * Fetches the user's categories in two groups, recently used and not, and drops those that cannot
 * take a new budget. Both groups pass the same filter, and categories joins them with the recent
 * ones first. Until data arrives the lists are empty, so callers should look at fetching before
 * they treat them as final.
 */
import { DateTime } from 'luxon';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { startOfMonthsAgo } from '~/models/budget/budgetHistory';
import { BudgetCategoryFragmentDoc } from '~/models/budget/EditableBudgetPlan.generated';
import { AddBudgetCategoryListDocument } from './AddBudgetCategoryList.generated';

/** Lists the spending categories that have no budget yet. */
export function useAddBudgetCategoryList() {
  const [{ data, fetching }] = useQuery({
    query: AddBudgetCategoryListDocument,
    variables: {
      currentMonthStart: startOfMonthsAgo(0).toISODate(),
      endOfRecencyPeriod: DateTime.now().minus({ days: 30 }).toISODate(),
      transactionCategoriesOrder: 'recent',
    },
    isEssential: true,
  });
  const viewer = data?.viewer;
  const existingBudgetCategories =
    viewer?.budgetPlan?.budgetItems.map((item) => item.transactionCategory) ?? [];

  // Filters before unwrapping the fragment, since the filter reads fields of the query result
  // itself. The default covers a viewer that has not loaded.
  const eligible = (categories: NonNullable<typeof viewer>['recentlyUsedCategories'] = []) =>
    getFragment(
      BudgetCategoryFragmentDoc,
      categories.filter(
        ({ id, includeInSpending, canCreateBudget }) =>
          includeInSpending &&
          canCreateBudget &&
          !existingBudgetCategories.some((budgeted) => budgeted.id === id),
      ),
    );

  const recommended = eligible(viewer?.recentlyUsedCategories);
  const other = eligible(viewer?.notRecentlyUsedCategories);
  // hasRecommendedCategories is judged after filtering, so it is false when all recent categories
  // already have budgets.
  return {
    recommended,
    other,
    categories: [...recommended, ...other],
    hasRecommendedCategories: recommended.length > 0,
    existingBudgetCategories,
    fetching,
  };
}
