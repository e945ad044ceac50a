/*
 * Shows how far the user has come in the setup, as a progress bar derived from the route name.
 * Searching for income is a side path without a position of its own, so it gets a title instead.
 */
import { ProgressBar, Text, useMediaQueries } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';

/** The positions in the progress bar. The two alternative steps for the income share a position. */
const getWorkflowScreenList = (): string[][] => [
  [Route.Budget_Workflow_Identify_Income],
  [Route.Budget_Workflow_Estimate_Earnings, Route.Budget_WorkflowIncomeSelection],
  [Route.Budget_Workflow_Interstitial_Bills],
  [Route.Budget_WorkflowBillsAndUtils],
  [Route.Budget_WorkflowIdentifyBills],
  [Route.Budget_WorkflowIdentifyUtils],
  [Route.Budget_WorkflowIdentifySubscriptions],
  [Route.Budget_WorkflowIdentifyOther],
  [Route.Budget_WorkflowBillSummary],
  [Route.Budget_WorkflowBillSelection],
  [Route.Budget_Workflow_Interstitial_SpendingSavings],
  [Route.Budget_Workflow_SpendingSavingSlider],
  [Route.Budget_WorkflowBudgetConfirmation],
];

export function WorkflowHeader({ routeName }: { routeName: string }) {
  const { screenWidth } = useMediaQueries();
  if (routeName === (Route.Budget_Workflow_Search_Income as string)) {
    return <Text.LabelRegular accessibilityRole="header">Add Income</Text.LabelRegular>;
  }
  const steps = getWorkflowScreenList();
  // Counts from 1, so the first step already shows some progress and the last one fills the bar.
  // The bills list is fifth of 13, which gives about 38%. A route that is not in the list gives -1
  // + 1 = 0, an empty bar.
  const position = steps.findIndex((routes) => routes.includes(routeName)) + 1;
  return (
    <ProgressBar
      variant="primary"
      width={screenWidth - 200}
      progress={(position * 100) / steps.length}
      accessibilityLabel="Budget set up progress"
    />
  );
}
