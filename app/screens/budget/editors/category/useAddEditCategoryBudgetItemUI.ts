/*
 * Joins the amount being edited for one category with what its sheet shows and does: summary,
 * amount field, header, chart, saving and deletion. The field and the chart share one `amount` and
 * one setter, so typing, the buttons and dragging change the same value. Each change gives a new
 * `workingPlan`, from which the summary is calculated, while `handleSave` sends the amount.
 */
import { CVColor } from '~/component-library';
import { transactionCategoryKeyToIconTypeMap } from '~/components/categories/transactionCategoryKeyToIconTypeMap';
import { getChartData, type NavigationHandlers } from '~/models/budget/budgetHistory';
import { type BudgetModel, getPlannedSavings } from '~/models/budget/budgetPlanModel';
import type { BudgetCategory } from '~/models/budget/EditableBudgetPlan';
import { addBudgetItemForBudgetPlan } from '~/mutations/budget/addBudgetItemForBudgetPlan';
import { editBudgetItem } from '~/mutations/budget/editBudgetItem';
import { getInputRowProps } from '../getInputRowProps';
import { getSummaryData } from '../summaryData';
import { useHandleSave } from '../useHandleSave';
import { confirmDeleteBudgetItem } from './confirmDeleteBudgetItem';
import { useAddEditCategoryBudgetState } from './useAddEditCategoryBudgetState';

export interface EditedItem {
  /**
   * The ID of the budget item, not of its category. Editing and deleting use it, while adding an
   * item uses `transactionCategory.id`.
   */
  id: string;
  transactionCategory: BudgetCategory;
}

interface Options {
  navigationHandlers: NavigationHandlers;
  onRequestClose: () => void;
  budgetModel: BudgetModel;
  budgetItem: EditedItem;
  isInitialSetup: boolean;
}

export function useAddEditCategoryBudgetItemUI({
  navigationHandlers,
  onRequestClose,
  budgetModel,
  budgetItem: { id: budgetItemId, transactionCategory: category },
  isInitialSetup,
}: Options) {
  const { amount, setAmount, workingPlan } = useAddEditCategoryBudgetState(budgetModel, category);
  // Both verbs end in "e", so the messages below can add a "d" for the past tense: `create` gives
  // "Budget Plan created Successfully" and "Budget Plan Failed to create".
  const verb = isInitialSetup ? 'create' : 'update';
  const properties = { metaCategory: 'Spend' };

  // Initial setup adds an item to the plan by its category, while a later edit changes the
  // existing item by its own ID. Only the later edit may ask for a review.
  const saving = useHandleSave({
    save: () =>
      isInitialSetup
        ? addBudgetItemForBudgetPlan({
            budgetPlanId: budgetModel.budgetPlanId,
            transactionCategoryId: category.id,
            amount,
          })
        : editBudgetItem({ budgetItemId, amount, isInitialSetup: false }),
    asksForReview: !isInitialSetup,
    success: {
      event: `Budget Plan ${verb}d Successfully`,
      properties,
      toast: `Successfully ${verb}d  budget.`,
    },
    failure: {
      event: `Budget Plan Failed to ${verb}`,
      properties,
      toast: `Something went wrong, and your  budget wasn't ${verb}d.`,
    },
    onRequestClose,
  });

  return {
    ...saving,
    summaryData: getSummaryData(workingPlan),
    inputRowProps: getInputRowProps(amount, setAmount),
    headerProps: {
      label: category.label,
      iconKey: transactionCategoryKeyToIconTypeMap[category.iconKey] ?? 'uncategorized',
      color: CVColor.render(category.colors.base),
    },
    summaryChartProps: {
      transactionHistory: getChartData({ ...category, navigationHandlers }),
      budgetAmount: amount,
      setLocalBudgetAmount: setAmount,
    },
    // Deleting does not go through `useHandleSave`, so `isSaving` stays false meanwhile.
    handleDeleteBudgetItem: () =>
      void confirmDeleteBudgetItem({
        budgetItemId,
        label: category.label,
        // Uses the saved plan instead of `workingPlan`, which includes an amount that the user has
        // typed but not saved.
        savingsTarget: getPlannedSavings(budgetModel),
        onDeleted: onRequestClose,
      }),
  };
}
