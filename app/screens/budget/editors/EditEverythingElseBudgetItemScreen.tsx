/*
 * Edits the amount that a budget plan sets aside for "Everything Else". `EditedBudget` loads the
 * current plan first, and the editor then keeps its own copy of the budget model in state. Input
 * row and chart change that copy through one setter, and the summary is derived from it on each
 * render. Nothing reaches the server until the user saves.
 */
import { useState } from 'react';
import { clampBudgetAmount } from '~/models/budget/budgetAmounts';
import { getChartData } from '~/models/budget/budgetHistory';
import {
  getPlannedSavings,
  hasSavingTarget,
  setEverythingElseTarget,
  setEverythingElseTargetBaseBudgetPlan,
} from '~/models/budget/budgetPlanModel';
import { getClientLibBudgetPlanFromBudgetPlan } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { editBudgetPlan } from '~/mutations/budget/editBudgetPlan';
import type { EverythingElseBudgetItemParams } from '~/navigation/helpers/budget/budgetParams';
import { EditedBudget } from './EditedBudget';
import { getInputRowProps } from './getInputRowProps';
import { useNavigationHandlers } from './navigationHandlers';
import { EditBudgetTransactionHistoryGraph } from './parts/EditBudgetTransactionHistoryGraph';
import { EditorSheet } from './parts/EditorSheet';
import { getSummaryData } from './summaryData';
import { reportPlanUpdate, useHandleSave } from './useHandleSave';

interface Props extends EverythingElseBudgetItemParams {
  onRequestClose: () => void;
}

function useAddEditEverythingElseBudgetItemUI({
  budgetModel,
  budgetsLastThreeMonthsAmountSpent,
  onRequestClose,
}: Props) {
  // `useState` reads `budgetModel` only on the first render, so a later value of the prop does not
  // overwrite the user's edits.
  const [budget, setBudget] = useState(budgetModel);
  const amount = budget.everythingElseTarget;

  // Both the typed and the dragged amounts come through here, so that neither can skip the
  // clamping.
  const setAmount = (wanted: number): void => {
    const newAmount = clampBudgetAmount(wanted);
    // The whole model is replaced, not just the amount, because the other figures in the summary
    // depend on it. Plans with and without a savings target need different functions for this.
    setBudget(
      hasSavingTarget(budget)
        ? setEverythingElseTarget({ budget, newAmount })
        : setEverythingElseTargetBaseBudgetPlan({ budget, newAmount }),
    );
  };

  // Sends the planned savings along with the amount, both from the same edited model, so that the
  // saved plan matches the summary on screen.
  const saving = useHandleSave({
    save: () =>
      editBudgetPlan({
        budgetPlanId: budget.budgetPlanId,
        everything_else_amount: amount,
        savings_target: getPlannedSavings(budget),
      }),
    ...reportPlanUpdate('Everything Else'),
    onRequestClose,
  });

  // `useNavigationHandlers` is a hook, so this object must be built on each render, without a
  // condition or an early return before it. It gets null because "Everything Else" is not a single
  // category.
  return {
    ...saving,
    summaryData: getSummaryData(budget),
    inputRowProps: getInputRowProps(amount, setAmount),
    headerProps: {
      label: 'Everything Else',
      iconKey: 'everythingElse',
      color: 'spendingEverythingElse',
    } as const,
    summaryChartProps: {
      transactionHistory: getChartData({
        budgetsLastThreeMonthsAmountSpent,
        navigationHandlers: useNavigationHandlers(null),
      }),
      budgetAmount: amount,
      setLocalBudgetAmount: setAmount,
    },
  };
}

function EverythingElseEditor(props: Props) {
  const { summaryChartProps, ...sheet } = useAddEditEverythingElseBudgetItemUI(props);
  return (
    <EditorSheet {...sheet} graph={<EditBudgetTransactionHistoryGraph {...summaryChartProps} />} />
  );
}

/**
 * The inner editor mounts only after the plan has loaded, which is why its initial state can come
 * from the loaded plan. If the plan no longer exists, the model from the previous screen is used.
 */
export const EditEverythingElseBudgetItemScreen = ({ budgetModel, ...editor }: Props) => (
  <EditedBudget planId={budgetModel.budgetPlanId}>
    {(budgetPlan) => (
      <EverythingElseEditor
        {...editor}
        budgetModel={
          budgetPlan ? getClientLibBudgetPlanFromBudgetPlan({ budgetPlan }) : budgetModel
        }
      />
    )}
  </EditedBudget>
);
