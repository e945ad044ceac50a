/*
 * Sums up the selected recurring expenses by kind before the bills budget is chosen, and lets the
 * user add one that was not found. All the amounts come from the shared workflow summary, so this
 * component adds nothing up itself. Added charges go into `addedChargesAtom` by ID only.
 */
import { useSetAtom } from 'jotai';
import { Box, Card, ContentRow } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, continueWith, FooterLink, type StepProps } from '../frame/footerControls';
import { addedChargesAtom } from '../state/atoms';
import { useBudgetWorkflowSummaryState } from '../state/workflowState';
import { BudgetWorkflowContentRow as Line } from './BudgetWorkflowContentRow';

export function BudgetWorkflowSummary({ onContinue }: StepProps) {
  // Supplies the charges and the total of each line along with the overall total, so the lines and
  // the monthly average card share one source.
  const summary = useBudgetWorkflowSummaryState();
  const setAddedCharges = useSetAtom(addedChargesAtom);

  // Uses the updater form, because the modal may call this long after the render that created it;
  // a captured list could drop IDs added since.
  const count = ({ id }: { id: string }) => setAddedCharges((added) => [...added, id]);
  // Creating a bill and picking an existing charge both end in the same handler, as either way
  // only the ID has to be recorded.
  const addExpense = () =>
    openModal(Route.AppModal_ManualBillCreate, {
      onCreateManualBill: count,
      onSelectExisting: count,
    });
  return (
    <BudgetWorkFlowTemplate
      headingText="Here are all of your recurring expenses."
      footer={
        <>
          <ContinueButton
            label={continueWith(summary.selectedSubscriptionIds.length, 'Expense')}
            onPress={onContinue}
          />
          <FooterLink label="Add A Missing Recurring Expense" onPress={() => void addExpense()} />
        </>
      }
    >
      <Box ph={3} pb={2} gap={2}>
        <Card variant="secondary">
          <Line label="Bills" amount={summary.monthlyTotal} subscriptions={summary.bills} border />
          <Line
            label="Utilities"
            amount={summary.totalMonthlyUtilitiesAmount}
            subscriptions={summary.utilities}
            border
          />
          <Line
            label="Subscriptions"
            amount={summary.totalMonthlySubscriptionAmount}
            subscriptions={summary.subscriptions}
            border
          />
          <Line
            label="Other"
            amount={summary.totalMonthlyOtherAmount}
            subscriptions={summary.otherSubscriptions}
          />
        </Card>
        <Card variant="emphasized">
          <ContentRow label="Monthly Average" value={formatWholeAmount(summary.summaryTotal)} />
        </Card>
      </Box>
    </BudgetWorkFlowTemplate>
  );
}
