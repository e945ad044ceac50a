/*
 * Gives each page of the tab bar and the more menu its visible name, with one name depending on an
 * experiment.
 */
import { useAbTest } from '~/experiments/useAbTest';
import { Route } from '~/navigation/helpers/Route';

const NAMES = new Map<Route, string>([
  [Route.Home_Dashboard, 'Dashboard'],
  [Route.Home_Recurring, 'Recurring'],
  [Route.Home_Spending, 'Spending'],
  [Route.Home_Transactions, 'Transactions'],
  [Route.Home_Goals, 'Goals'],
  [Route.Home_NetWorth, 'Net Worth'],
  [Route.Home_CreditReport, 'Credit Score'],
  [Route.HomeStack_DebtManagerPaydownPlan, 'Debt Pay Down'],
  [Route.AppModal_Budget, 'Budget'],
  [Route.Home_Learning, 'Learning'],
]);

export function useTabName(route: Route): string {
  const isSavings = useAbTest('financialGoalsSavingsTab');
  // Comes before the lookup, because the map holds only the name 'Goals' for this route.
  if (route === Route.Home_Goals && isSavings) return 'Savings';
  const name = NAMES.get(route);
  // A route newly added to `getTabRoutes` needs a name above, or rendering its button fails here.
  if (name === undefined) throw new Error(`${route} is not a tab`);
  return name;
}
