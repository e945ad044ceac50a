/*
 * Edits one figure of the budget plan, either the earnings or the bills, with one editor for both.
 * A table maps the chosen kind to its label, its icon, its plan field and its chart bars. Only the
 * amount is state: each render puts it into a copy of the plan and computes the summary from that
 * copy. The chart's months lead to different screens for the two kinds.
 */
import { useState } from 'react';
import { clampBudgetAmount } from '~/models/budget/budgetAmounts';
import { BudgetMetaCategory } from '~/models/budget/budgetConstants';
import { getMetaCategoryChartData } from '~/models/budget/budgetHistory';
import { hasSavingTarget, rebalanceSavingsTarget } from '~/models/budget/budgetPlanModel';
import {
  type BudgetFigures,
  getClientLibBudgetPlanFromBudgetPlan,
} from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { editBudgetPlan } from '~/mutations/budget/editBudgetPlan';
import type { MetacategoryBudgetItemParams } from '~/navigation/helpers/budget/budgetParams';
import { EditedBudget } from './EditedBudget';
import { getInputRowProps } from './getInputRowProps';
import {
  forEachMonth,
  useNavigationHandlers,
  type MonthDates,
  type NavigateToCategoryScreen,
} from './navigationHandlers';
import { EditBudgetTransactionHistoryGraph } from './parts/EditBudgetTransactionHistoryGraph';
import { EditorSheet } from './parts/EditorSheet';
import { getSummaryData } from './summaryData';
import { reportPlanUpdate, useHandleSave } from './useHandleSave';

interface Props extends MetacategoryBudgetItemParams {
  onRequestClose: () => void;
  navigateToCategoryScreen: NavigateToCategoryScreen;
  navigateToMetaCategoryScreen: (params: { dates: MonthDates }) => void;
}

/**
 * The navigation parameters carry a plan of another type. The editor needs only the figures, which
 * both the loaded plan and the passed one can supply.
 */
type EditorProps = Omit<Props, 'budgetPlan'> & { budgetPlan: BudgetFigures };

/**
 * `field` is both the key that is read from the plan and the key that is sent when saving, so it
 * must be valid in both places. `bars` tells the chart which series to draw.
 */
const LINES = {
  [BudgetMetaCategory.EARNINGS]: {
    label: 'Earnings',
    iconKey: 'moneyBag',
    field: 'custom_income',
    bars: 'earned',
  },
  [BudgetMetaCategory.BILLS]: {
    label: 'Bills & Utilities',
    iconKey: 'billsUtilities',
    field: 'custom_bills',
    bars: 'bills',
  },
} as const;

/**
 * Hooks must run in the same order on each render, so the handlers for bills are created even for
 * earnings. They then get null instead of a category and are not used.
 */
function useMetaCategoryScreenNavigationHandlers(editor: EditorProps) {
  const bills = editor.metaCategory === BudgetMetaCategory.EARNINGS ? null : editor;
  const toBills = useNavigationHandlers(
    bills?.billsUtilitiesTransactionCategory ?? null,
    bills?.navigateToCategoryScreen,
  );
  // Earnings open the metacategory screen with just the month's dates, while bills open the screen
  // of their transaction category.
  return editor.metaCategory === BudgetMetaCategory.EARNINGS
    ? forEachMonth((dates) => editor.navigateToMetaCategoryScreen({ dates }))
    : toBills;
}

/**
 * Edits the plan's earnings or bills. The spending budget stays the same, so each change affects
 * the savings.
 */
function useEditMetacategoryBudgetItemUI(editor: EditorProps) {
  const { budgetPlan, transactionHistory, onRequestClose } = editor;
  const { label, iconKey, field, bars } = LINES[editor.metaCategory];
  const navigationHandlers = useMetaCategoryScreenNavigationHandlers(editor);
  // A plan without a custom figure starts at 0. As state, the amount survives later changes of the
  // `budgetPlan` prop.
  const [amount, setLocalBudgetAmount] = useState(budgetPlan[field] ?? 0);
  const setAmount = (wanted: number): void => setLocalBudgetAmount(clampBudgetAmount(wanted));

  // Replaces just the edited field. For bills, `custom_bills` becomes the new amount, and
  // `custom_income` keeps the plan's value.
  const changed = getClientLibBudgetPlanFromBudgetPlan({
    budgetPlan: { ...budgetPlan, [field]: amount },
  });
  // Sends only the edited field. The rebalanced savings below serve the summary and are not part
  // of the request.
  const saving = useHandleSave({
    save: () => editBudgetPlan({ budgetPlanId: budgetPlan.id, [field]: amount }),
    ...reportPlanUpdate(label),
    onRequestClose,
  });

  // If the plan has a savings target, the summary must show the target after rebalancing.
  // Otherwise it would still show the one from before the edit.
  return {
    ...saving,
    headerProps: { label, iconKey },
    inputRowProps: getInputRowProps(amount, setAmount),
    summaryData: getSummaryData(
      hasSavingTarget(changed) ? rebalanceSavingsTarget(changed) : changed,
    ),
    summaryChartProps: {
      metaCategory: bars,
      transactionHistory: getMetaCategoryChartData({ transactionHistory, navigationHandlers }),
      budgetAmount: amount,
      setLocalBudgetAmount: setAmount,
    },
  };
}

function MetacategoryEditor(props: EditorProps) {
  const { summaryChartProps, ...sheet } = useEditMetacategoryBudgetItemUI(props);
  return (
    <EditorSheet {...sheet} graph={<EditBudgetTransactionHistoryGraph {...summaryChartProps} />} />
  );
}

/**
 * The default applies when `EditedBudget` passes undefined, so a deleted plan falls back to the
 * one from the previous screen.
 */
export const EditMetacategoryBudgetItemScreen = ({ budgetPlan, ...editor }: Props) => (
  <EditedBudget planId={budgetPlan.id}>
    {(current = budgetPlan) => <MetacategoryEditor {...editor} budgetPlan={current} />}
  </EditedBudget>
);
