/*
 * Shows the detected income for confirmation, or a card that leads to manual entry if there is
 * none. The sync hook loads income into the shared workflow state, and the screen reads the
 * transactions back from there. The same state drives the analytics: once it is known whether
 * there is income and the spend history is ready, the start of the funnel is reported.
 */
import { useEffect, useEffectEvent } from 'react';
import { Button, Card, CardFooter, CardMedia } from '~/component-library';
import { useBudgetActivationEventTracking } from '../save/useBudgetActivationEventTracking';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, FooterLink, type StepProps } from '../frame/footerControls';
import { useBudgetWorkflowEventTracking } from '../state/useBudgetWorkflowEventTracking';
import { useBudgetWorkflowIncomeState } from '../state/workflowState';
import { useSyncGraphqlToState } from '../sync/incomeSync';
import { IncomeContentRowFormList } from './IncomeContentRowFormList';
import { useUIBudgetWorkflowTransactionState } from './useUIBudgetWorkflowTransactionState';

interface Props extends StepProps {
  /**
   * Receives the ids already listed, as a lookup such as `{ a: true, b: true }`.
   */
  onMissingIncome: (knownIds: Record<string, true>) => void;
  onSetEarningsManually: () => void;
}

const NoIncomeDetectedCard = ({ onSetEarningsManually }: Pick<Props, 'onSetEarningsManually'>) => (
  <Card
    mh={3}
    variant="secondary"
    media={
      <CardMedia
        mediaType="pictoRight"
        pictogram="closerLook"
        headline="No Income Detected"
        description="That’s ok, we can still continue setting up your budget!"
      />
    }
    footer={
      <CardFooter
        footerType="singleButton"
        button={<Button label="Set Earnings Manually" onPress={onSetEarningsManually} />}
      />
    }
  />
);

/** `haveIncome` is undefined until the income has loaded. */
function useReportIncomeStep(haveIncome: boolean | undefined): void {
  const { events, dispatch } = useBudgetWorkflowEventTracking();
  const { budgetFunnelStartedEvent, hasSpendHistory } = useBudgetActivationEventTracking();
  // Lets the effect below call the latest version of the function without depending on it; as a
  // dependency, a new function on a later render would report the start again.
  const reportStart = useEffectEvent(budgetFunnelStartedEvent);

  // Starts the count of unticked income at zero when the step opens.
  useEffect(() => dispatch({ type: 'set_uncheckedIncomeTransactions', to: 0 }), [dispatch]);

  useEffect(() => {
    if (haveIncome !== undefined) dispatch({ type: 'set_haveIncomeTransactions', to: haveIncome });
  }, [haveIncome, dispatch]);

  // Waits for the spend history, because the analytics event includes it.
  useEffect(() => {
    // Compares with `null` because `false`, meaning no income, is also an answer worth reporting.
    if (events.haveIncomeTransactions !== null && hasSpendHistory) reportStart();
  }, [events.haveIncomeTransactions, hasSpendHistory]);
}

function useUIBudgetWorkflowIncomeState(fetching: boolean) {
  const { transactions, toggleTransaction } = useBudgetWorkflowIncomeState();
  const ids = Object.keys(transactions);
  const haveIncome = ids.length > 0;
  // An empty list means "no income" only after loading has ended. Rows already in the state settle
  // the question even during a fetch.
  useReportIncomeStep(fetching && !haveIncome ? undefined : haveIncome);
  const uiSections = useUIBudgetWorkflowTransactionState({ transactions, toggleTransaction });
  return { uiSections, ids, haveIncome };
}

export function BudgetWorkflowIdentifyIncome({
  onContinue,
  onMissingIncome,
  onSetEarningsManually,
}: Props) {
  // `fetching` also makes the template show its spinner, so the "No Income Detected" card cannot
  // flash up before the answer is in.
  const { fetching } = useSyncGraphqlToState();
  const { uiSections, ids, haveIncome } = useUIBudgetWorkflowIncomeState(fetching);

  return (
    <BudgetWorkFlowTemplate
      headingText="First, let’s confirm your monthly earnings."
      paragraphText="We recommend only including income that represents your typical take home pay."
      loading={fetching}
      footer={
        haveIncome && (
          <>
            <ContinueButton onPress={onContinue} />
            <FooterLink
              label="Add Missing Income"
              onPress={() => onMissingIncome(Object.fromEntries(ids.map((id) => [id, true])))}
            />
          </>
        )
      }
    >
      {haveIncome ? (
        <IncomeContentRowFormList uiSections={uiSections} />
      ) : (
        <NoIncomeDetectedCard onSetEarningsManually={onSetEarningsManually} />
      )}
    </BudgetWorkFlowTemplate>
  );
}
