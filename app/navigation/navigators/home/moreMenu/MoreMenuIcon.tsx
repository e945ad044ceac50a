/*
 * Picks the icon and its colour for a page in the more menu, with a generic icon for a route that
 * has no entry in the map.
 */
import { Icon, type IconName } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { Route } from '~/navigation/helpers/Route';

const ICONS = new Map<Route, IconName>([
  [Route.Home_Goals, 'goal'],
  [Route.Home_NetWorth, 'chartUp'],
  [Route.Home_CreditReport, 'score'],
  [Route.AppModal_Budget, 'budget'],
  [Route.Home_Learning, 'plant'],
  [Route.HomeStack_DebtManagerPaydownPlan, 'creditCardLoan'],
]);

export function MoreMenuIcon({ route, isFocused }: { route: Route; isFocused: boolean }) {
  // The hook has to stay on the left of `&&`. On the right it would be skipped for other routes,
  // which breaks React's rule that hooks run in the same order on each render.
  const isSavings = useAbTest('financialGoalsSavingsTab') && route === Route.Home_Goals;
  return (
    <Icon
      name={isSavings ? 'savings' : (ICONS.get(route) ?? 'uncategorized')}
      color={isFocused ? 'qz-component-tabBar-icon-selected' : 'qz-color-icon-subtle'}
    />
  );
}
