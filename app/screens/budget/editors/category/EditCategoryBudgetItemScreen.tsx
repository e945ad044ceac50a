/*
 * Opens the editor for one category's budget, whether that budget exists yet or not. The screen
 * first settles on an item, then `EditedBudget` loads the plan, and the inner component passes
 * both to the hook that holds the editing logic. The hook's result is split between the chart, the
 * Delete link and the sheet.
 */
import { Link, Row } from '~/component-library';
import {
  type BudgetFigures,
  getClientLibBudgetPlanFromBudgetPlan,
} from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import type { CategoryBudgetItemParams } from '~/navigation/helpers/budget/budgetParams';
import { EditedBudget } from '../EditedBudget';
import { useNavigationHandlers, type NavigateToCategoryScreen } from '../navigationHandlers';
import { EditBudgetTransactionHistoryGraph } from '../parts/EditBudgetTransactionHistoryGraph';
import { EditorSheet } from '../parts/EditorSheet';
import { type EditedItem, useAddEditCategoryBudgetItemUI } from './useAddEditCategoryBudgetItemUI';

interface Props extends CategoryBudgetItemParams {
  onRequestClose: () => void;
  navigateToCategoryScreen: NavigateToCategoryScreen;
}

function EditCategoryBudgetItem({
  budgetPlan,
  budgetItem,
  isInitialSetup = false,
  onRequestClose,
  navigateToCategoryScreen,
}: Omit<Props, 'budgetItem' | 'budgetPlan'> & {
  budgetItem: EditedItem;
  budgetPlan: BudgetFigures;
}) {
  // The rest object `sheet` goes to `EditorSheet` whole, so anything new that the hook returns
  // also becomes a prop of the sheet unless it is taken out here.
  const { summaryChartProps, handleDeleteBudgetItem, ...sheet } = useAddEditCategoryBudgetItemUI({
    navigationHandlers: useNavigationHandlers(
      budgetItem.transactionCategory,
      navigateToCategoryScreen,
    ),
    budgetModel: getClientLibBudgetPlanFromBudgetPlan({ budgetPlan }),
    budgetItem,
    isInitialSetup,
    onRequestClose,
  });

  // The Delete link is left out during the initial setup. It is disabled during a save, so that a
  // deletion cannot start while the save is running.
  return (
    <EditorSheet {...sheet} graph={<EditBudgetTransactionHistoryGraph {...summaryChartProps} />}>
      {!isInitialSetup && (
        <Row justifyContent="center">
          <Link
            label="Delete"
            hitSlop={12}
            isDisabled={sheet.isSaving}
            onPress={handleDeleteBudgetItem}
          />
        </Row>
      )}
    </EditorSheet>
  );
}

/** Creates a category's first budget, or edits its existing budget. */
export function EditCategoryBudgetItemScreen({
  transactionCategory,
  budgetItem,
  budgetPlan,
  ...editor
}: Props) {
  // A passed category takes precedence over a passed item. It has no budget item yet, so "draft"
  // fills the required id.
  const item = transactionCategory ? { id: 'draft', transactionCategory } : budgetItem;
  // With neither a category nor an item there is nothing to edit, and no plan is loaded.
  if (!item) return null;
  return (
    <EditedBudget planId={budgetPlan.id}>
      {(current = budgetPlan) => (
        <EditCategoryBudgetItem {...editor} budgetItem={item} budgetPlan={current} />
      )}
    </EditedBudget>
  );
}
