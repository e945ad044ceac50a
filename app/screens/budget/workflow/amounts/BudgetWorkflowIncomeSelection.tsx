/*
 * Lets the user choose the expected monthly income. The options come from the income state and any
 * custom amount entered before, and `useBudgetSelectionCards` stores the choice, which the bills
 * step later reads as the income to divide.
 */
import { getIncomeOptions } from '~/models/budget/amountOptions';
import { Route } from '~/navigation/helpers/Route';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, type StepProps } from '../frame/footerControls';
import { useBudgetSelectionState, useBudgetWorkflowIncomeState } from '../state/workflowState';
import { BudgetWorkflowSelectionCards } from './BudgetWorkflowSelectionCards';
import { useBudgetSelectionCards } from './useBudgetSelectionCards';

/**
 * Returns the income options. The lowest monthly income is an option only if it is below the
 * average.
 */
const useCalculateFlow = () =>
  getIncomeOptions(useBudgetWorkflowIncomeState(), useBudgetSelectionState().customAmount);

export function BudgetWorkflowIncomeSelection({ onContinue }: StepProps) {
  // This is the shared income selection, so a choice made here is still there when the user
  // returns from a later step.
  const { state, setState } = useBudgetSelectionState();
  // `useCalculateFlow` is a hook called within the argument, so this call must stay unconditional.
  const cards = useBudgetSelectionCards({
    options: useCalculateFlow(),
    state,
    setState,
    customRoute: Route.AppModal_BudgetWorkflowIncomeSelectionCustom,
    reportedAs: 'incomeBudgetSelected',
  });

  return (
    <BudgetWorkFlowTemplate
      headingText="How much do you expect to earn each month?"
      footer={<ContinueButton onPress={onContinue} />}
    >
      <BudgetWorkflowSelectionCards {...cards} />
    </BudgetWorkFlowTemplate>
  );
}
