import { Route } from '~/navigation/helpers/Route';
import { BudgetWorkflowNavigator } from './BudgetWorkflowNavigator';

/**
 * Opens the budget setup at the split between spending and savings, with sample amounts in cents.
 */
export const BudgetWorkflowNavigatorForDebug = () => (
  <BudgetWorkflowNavigator
    initialRouteName={Route.Budget_Workflow_Interstitial_SpendingSavings}
    modal={Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry}
    presets={{ income: 300_000, bills: 50_000 }}
  />
);
