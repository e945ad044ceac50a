import { Box, ContentRow } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { startOfMonthsAgo } from '~/models/budget/budgetHistory';
import { readEditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { navigateToAddCategoryBudgets } from '~/navigation/helpers/budget/budgetEditors';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { BudgetExperienceOverflowMenuDocument } from './BudgetExperienceOverflowMenu.generated';

export function BudgetExperienceOverflowMenu({ onRequestClose }: { onRequestClose: () => void }) {
  const [{ data }] = useQuery({
    query: BudgetExperienceOverflowMenuDocument,
    variables: { currentMonthStart: startOfMonthsAgo(0).toISODate() },
    requestPolicy: 'network-only',
  });
  const budgetPlan = readEditableBudgetPlan(data?.viewer?.budgetPlan);
  // The menu always edits the current month's plan, even if the user opens it from an earlier
  // month.
  const isSetUp = data ? isBudgetSetUp(data.viewer?.budgetPlan) : null;

  const manage = (): void => {
    void openModal(Route.AppModal_Budget, {
      isBudgetSetUp: isSetUp,
      conversionScreen: Route.HomeStack_BudgetExperienceL2,
    });
    onRequestClose();
  };

  const add = (): void => {
    // A single category budget would create a plan without earnings, so the user sets up the whole
    // plan first.
    if (isSetUp === false) return manage();
    const source = AddEditCategoryBudgetSource.BudgetExperienceV2;
    if (budgetPlan) void navigateToAddCategoryBudgets({ budgetPlan, source });
    onRequestClose();
  };

  return (
    <Box>
      <ContentRow label="Manage Budget" indicator="chevronRight" border onPress={manage} />
      <ContentRow label="Add a category budget" indicator="chevronRight" onPress={add} />
    </Box>
  );
}
