/*
 * Gathers what a save needs from the workflow state, the session and the category query, and runs
 * the save when the button is pressed. The saving itself is done by the function from
 * getSaveBudgetPlan; this component adds the busy state and the marking of saved income.
 */
import { useQuery } from '~/graphql/useQuery';
import { useRedux } from '~/state/store/useRedux';
import { useBusy } from '~/utilities/react/useBusy';
import { ContinueButton } from '../frame/footerControls';
import * as state from '../state/workflowState';
import { getSaveBudgetPlan, type SaveCallbacks } from './getSaveBudgetPlan';
import { BudgetWorkflowTransactionCategoryDocument } from './saveQueries.generated';
import { useBudgetActivationEventTracking } from './useBudgetActivationEventTracking';

interface Props extends SaveCallbacks {
  entryPoint: string | undefined;
  /** Null if the plan gets no savings target. */
  savingsTargetCents: number | null;
}

export function SaveBudgetPlanButton(props: Props) {
  const [{ data }] = useQuery({
    query: BudgetWorkflowTransactionCategoryDocument,
    isEssential: true,
  });
  const [isSaving, runAlone] = useBusy();
  const { selectedSubscriptionIds, deselectedBillsAndUtilities } =
    state.useBudgetWorkflowSummaryState();
  const { transactions, markCheckedTransactions } = state.useBudgetWorkflowIncomeState();
  const transactionCategories = data?.viewer?.transactionCategories;

  // Built anew on each render, so a press uses the current selections and amounts. The hooks
  // called inside the argument therefore run on each render too, as React requires.
  const save = getSaveBudgetPlan({
    ...props,
    transactionCategories,
    selectedSubscriptionIds,
    deselectedBillsAndUtilities,
    incomeTransactions: transactions,
    incomeAmount: state.useBudgetSelectionState().amount,
    billsAmount: state.useBillsSelectionState().amount,
    userId: useRedux(({ session }) => session.userId),
    budgetCreatedEvent: useBudgetActivationEventTracking().budgetCreatedEvent,
    // Must stay below the spread of props, which holds a callback of the same name. It runs only
    // after a successful save, so a failed attempt leaves the deposits unmarked and the next one
    // sends them again.
    onContinueAfterSaveBudgetPlan: () => {
      markCheckedTransactions();
      props.onContinueAfterSaveBudgetPlan();
    },
  });

  // Waits for the categories. Without them, the deposits that the user added could not be
  // categorized as income.
  return (
    <ContinueButton
      isLoading={isSaving || !transactionCategories}
      onPress={() => void runAlone(save)}
    />
  );
}
