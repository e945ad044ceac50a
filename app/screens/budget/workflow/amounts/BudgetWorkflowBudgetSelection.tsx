/*
 * Lets the user choose the bills budget and decides whether the setup goes on to savings or ends
 * here. The summary of selected charges yields the options, and the chosen amount is subtracted
 * from the income budget to ask whether savings apply. That answer picks the footer: a save button
 * if not eligible, otherwise a continue button, which shows as loading until the answer arrives.
 */
import { useState } from 'react';
import { Box } from '~/component-library';
import { getBillsOptions, getChosenOption } from '~/models/budget/amountOptions';
import { Route } from '~/navigation/helpers/Route';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton } from '../frame/footerControls';
import { SaveBudgetPlanButton } from '../save/SaveBudgetPlanButton';
import {
  useBillsSelectionState,
  useBudgetSelectionState,
  useBudgetWorkflowSummaryState,
} from '../state/workflowState';
import { BudgetWorkflowSelectionCards } from './BudgetWorkflowSelectionCards';
import { useBudgetSelectionCards } from './useBudgetSelectionCards';
import { useIsEligibleForSavingsInBudgets } from './useIsEligibleForSavingsInBudgets';

interface Props {
  entryPoint?: string | undefined;
  /**
   * Tells the caller which way the step ended: `false` comes after the plan was saved here, `true`
   * means that nothing is saved yet and the savings steps follow.
   */
  onContinue: (result: { savingsInBudgets: boolean }) => void;
}

/**
 * Asks for the bills budget. If no money remains to split between spending and savings, this step
 * is the last, and saves the plan.
 */
export function BudgetWorkflowBudgetSelection({ entryPoint, onContinue }: Props) {
  const { state, setState } = useBillsSelectionState();
  // While saving, the cards ignore touches, so the bills budget cannot change under a save in
  // progress.
  const [isSaving, setIsSaving] = useState(false);
  // The custom amount is passed in so that the user's own figure can be offered beside the
  // calculated ones.
  const options = getBillsOptions(useBudgetWorkflowSummaryState(), state.customAmount);
  const cards = useBudgetSelectionCards({
    options,
    state,
    setState,
    customRoute: Route.AppModal_BudgetWorkflowBillSelectionCustom,
    reportedAs: 'billsBudgetSelected',
  });
  // Takes the bills amount from the current options and not from `state.amount`, which an effect
  // updates only after the render. An income of 5000 with bills of 1800 asks about 3200, and
  // choosing another card asks again with the new remainder.
  const { loading, isEligibleForSavingsInBudgets } = useIsEligibleForSavingsInBudgets(
    useBudgetSelectionState().amount - getChosenOption(options, state.selection).amount,
  );

  return (
    <BudgetWorkFlowTemplate
      headingText="How much do you want to budget for Bills & Utilities?"
      footer={
        isEligibleForSavingsInBudgets === false ? (
          <SaveBudgetPlanButton
            entryPoint={entryPoint}
            savingsTargetCents={null}
            onBeginSave={() => setIsSaving(true)}
            onEndSave={() => setIsSaving(false)}
            onContinueAfterSaveBudgetPlan={() => onContinue({ savingsInBudgets: false })}
          />
        ) : (
          <ContinueButton
            isLoading={loading}
            onPress={() => onContinue({ savingsInBudgets: true })}
          />
        )
      }
    >
      <Box collapsable={false} pointerEvents={isSaving ? 'none' : 'auto'}>
        <BudgetWorkflowSelectionCards {...cards} />
      </Box>
    </BudgetWorkFlowTemplate>
  );
}
