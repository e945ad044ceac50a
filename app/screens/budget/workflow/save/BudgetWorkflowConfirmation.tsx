/*
 * Shows the last step of the setup in one of two forms. With savings in budgets, it loads the plan
 * and lists its amounts; otherwise it shows a fixed text with the remaining row highlighted and
 * loads nothing itself. Both forms end in the same buttons, which get the completion callback
 * passed through.
 */
import { Box, Card, ContentRow, Pictogram } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { startOfMonthsAgo } from '~/models/budget/budgetHistory';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { BudgetWorkflowInterstitial } from '../frame/BudgetWorkflowInterstitial';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { BudgetWorkflowCompletionCTAs, type CompletionProps } from './BudgetWorkflowCompletionCTAs';
import { BudgetWorkflowSavedPlanDocument } from './saveQueries.generated';

/** The last step if the plan has a savings target. Shows the plan that the service has stored. */
function BudgetWorkflowSavingsInBudgetsCompletion(props: CompletionProps) {
  // Goes to the network because a cached answer could date from before the save. The month is the
  // first day of the current one, the same value under which getSaveBudgetPlan stores the plan.
  const [{ data }] = useQuery({
    query: BudgetWorkflowSavedPlanDocument,
    variables: { month: startOfMonthsAgo(0).toISODate() },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const plan = data?.viewer?.budgetPlan;
  // A missing amount is shown as zero. This also holds if the answer has arrived without a plan:
  // loading ends as soon as there is data, and each row then reads zero.
  const value = (amount: number | null | undefined) => formatWholeAmount(amount ?? 0);

  return (
    <BudgetWorkFlowTemplate
      icon={<Pictogram name="celebrate" />}
      headingText="Your budget is all set!"
      loading={!data}
      footer={<BudgetWorkflowCompletionCTAs {...props} />}
    >
      <Box ph={3} pb={2} gap={2} testID="saved-plan">
        <Card variant="secondary">
          <ContentRow icon="moneyBag" label="Earnings" value={value(plan?.custom_income)} border />
          <ContentRow
            icon="billsUtilities"
            label="Bills & Utilities"
            value={value(plan?.custom_bills)}
            border
          />
          <ContentRow icon="wallet" label="Spending" value={value(plan?.amountBudgeted)} />
        </Card>
        <Card variant="emphasized">
          <ContentRow icon="piggyBank" label="Savings Target" value={value(plan?.savings_target)} />
        </Card>
      </Box>
    </BudgetWorkFlowTemplate>
  );
}

/**
 * Takes savingsInBudgets out of the props, so only the completion props reach the two forms.
 */
export const BudgetWorkflowConfirmation = ({
  savingsInBudgets,
  ...completion
}: CompletionProps & { savingsInBudgets: boolean }) =>
  savingsInBudgets ? (
    <BudgetWorkflowSavingsInBudgetsCompletion {...completion} />
  ) : (
    <BudgetWorkflowInterstitial
      headingText="All set!"
      paragraphText="You’ll see how much you’ll have left to budget for discretionary spend (or save!) below. Don’t spend it all in one place!"
      highlightedRow="remaining"
      footer={<BudgetWorkflowCompletionCTAs {...completion} />}
    />
  );
