import { Link, Row } from '~/component-library';
import { getClientLibBudgetPlanFromBudgetPlan } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import type { CategoryBudgetItemParams } from '~/navigation/helpers/budget/budgetParams';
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
}: Omit<Props, 'budgetItem'> & { budgetItem: EditedItem }) {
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

/** Sets a category's first budget, or changes the one it has. */
export function EditCategoryBudgetItemScreen({
  transactionCategory,
  budgetItem,
  ...editor
}: Props) {
  const item = transactionCategory ? { id: 'draft', transactionCategory } : budgetItem;
  return item ? <EditCategoryBudgetItem {...editor} budgetItem={item} /> : null;
}
