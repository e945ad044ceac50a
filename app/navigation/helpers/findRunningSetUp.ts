import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRefs } from './navigationRefs';
import { Route } from './Route';

type State = NavigationState | PartialState<NavigationState>;

/**
 * The first screens of the budget setup and the debt plan setup. Neither may run twice at once,
 * because the second run would overwrite the data of the first.
 */
const FIRST_STEPS: ReadonlySet<string | undefined> = new Set([
  Route.Budget_WorkFlow_Entry,
  Route.Budget_Workflow_Identify_Income,
  Route.DebtManager_PaydownPlan_OnboardingStart,
]);

/**
 * Finds the state of the navigator with `key` inside the root state. Only the root state includes
 * the state of nested navigators.
 */
function findWhole(state: State | undefined, key: string): State | undefined {
  if (!state || state.key === key) return state;
  for (const route of state.routes) {
    const found = findWhole(route.state, key);
    if (found) return found;
  }
  return undefined;
}

/**
 * Finds a modal of the given route in which a setup is running. Returns its position in the stack,
 * or -1.
 */
export function findRunningSetUp({ key }: NavigationState, route: Route): number {
  const stack = findWhole(navigationRefs.root.current?.getRootState(), key);
  return (
    stack?.routes.findIndex(
      ({ name, state }) => name === route && FIRST_STEPS.has(state?.routes[0]?.name),
    ) ?? -1
  );
}
