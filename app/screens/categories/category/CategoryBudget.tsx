/*
 * Decides what a category screen shows about budgets: nothing, a button that creates a budget, or
 * the card of the existing one. The eligibility hook derives this from the month of the filters,
 * the viewer's settings and any budget the category already has. A second hook prepares the
 * button, whose action depends on whether a budget plan has been set up.
 */
import { useMemo } from 'react';
import { Box } from '~/component-library';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getFragment } from '~/graphql/getFragment';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { readEditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { BudgetCategoryFragmentDoc } from '~/models/budget/EditableBudgetPlan.generated';
import { navigateToAddCategoryBudgetItem } from '~/navigation/helpers/budget/budgetEditors';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { BudgetCard } from './categoryCard/BudgetCard';
import { ManageBudgetRevampStartBudgetButton } from './ManageBudgetRevampStartBudgetButton';
import { getMonthOfDates } from '../filters/getDatesOfPeriod';
import { getBudgetsEnabled, getExistingBudget, getShouldShowBudgets } from './categoryBudget';
import type { CategoryViewer, ShownCategory } from './useCategoryScreenV2Graphql';

interface Props {
  viewer: CategoryViewer;
  category: ShownCategory;
  filters: TransactionListFilters;
  /** The route of the category's screen, for analytics. */
  conversionScreen: string;
}

/**
 * Returns the month and the budget item together with the decision, because the card needs the
 * same values on which the decision was based.
 */
function useBudgetEligibility({ viewer, category, filters }: Props) {
  const month = getMonthOfDates(filters.dates);
  const budgetItem = getExistingBudget(viewer, category.id);
  const shouldShowBudgets = getShouldShowBudgets(
    month,
    getBudgetsEnabled(viewer, category),
    budgetItem !== null,
  );
  return { month, budgetItem, shouldShowBudgets } as const;
}

/**
 * Returns the label and the action of the button that creates the category's budget. If there is no
 * budget plan yet, the button opens the budget setup.
 */
function useBudgetCardUXProps({ viewer, category, conversionScreen }: Props) {
  const plan = viewer.budgetPlan;
  // A plan that exists but is not set up counts as no plan. The memo keeps the parsed plan the
  // same object until the viewer's plan changes, which avoids parsing it again on each render.
  const budgetPlan = useMemo(
    () => (isBudgetSetUp(plan) ? readEditableBudgetPlan(plan) : null),
    [plan],
  );
  // With a plan, the editor for this category opens directly and gets only the fields of the
  // budget fragment. The other branch can pass isBudgetSetUp as a fixed false, since it is reached
  // only without a usable plan.
  const create = (): void =>
    budgetPlan
      ? navigateToAddCategoryBudgetItem({
          budgetPlan,
          transactionCategory: getFragment(BudgetCategoryFragmentDoc, category),
          source: AddEditCategoryBudgetSource.CategoryScreen,
        })
      : navigateToManageBudget({
          entryPoint: BudgetEntryPoint.categoryScreen,
          isBudgetSetUp: false,
          conversionScreen,
        });

  // Without a plan the label stays undefined, which leaves the wording to the button.
  return { startLabel: budgetPlan ? 'Add a Budget' : undefined, create };
}

/** Shows the category's budget for the selected month, or a button that creates one. */
export function CategoryBudget(props: Props) {
  const { viewer, category, filters, conversionScreen } = props;
  const { startLabel, create } = useBudgetCardUXProps(props);
  const { month, budgetItem, shouldShowBudgets } = useBudgetEligibility(props);
  // Both hooks run before this return, so their order stays the same in each render. The card
  // needs a month as its period, so filters that yield none hide the whole section, even if the
  // category has a budget.
  if (!month || shouldShowBudgets === 'none') return null;

  return (
    <Box p={2} backgroundColor="qz-color-surface-subtle">
      {shouldShowBudgets === 'create' ? (
        <ManageBudgetRevampStartBudgetButton label={startLabel} onPress={create} />
      ) : (
        <BudgetCard
          budgetPlan={viewer.budgetPlan}
          budgetItem={budgetItem}
          timePeriod={month}
          categoryScreenFilterSort={filters}
          transactionCategoryIconKey={category.iconKey}
          transactionCategoryColors={category.colors}
          conversionScreen={conversionScreen}
        />
      )}
    </Box>
  );
}
