import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRefs } from './navigationRefs';
import { Route } from './Route';

type State = NavigationState | PartialState<NavigationState>;

/** Where the set-ups begin of what a user has only one of. */
const FIRST_STEPS: ReadonlySet<string | undefined> = new Set([
  Route.Budget_WorkFlow_Entry,
  Route.Budget_Workflow_Identify_Income,
  Route.DebtManager_PaydownPlan_OnboardingStart,
]);

/** A navigator's own state leaves out what lies in its screens: only the whole one holds that. */
function findWhole(state: State | undefined, key: string): State | undefined {
  if (!state || state.key === key) return state;
  for (const route of state.routes) {
    const found = findWhole(route.state, key);
    if (found) return found;
  }
  return undefined;
}

/** The place in this stack of an open set-up by that route, or -1. */
export function findRunningSetUp({ key }: NavigationState, route: Route): number {
  const stack = findWhole(navigationRefs.root.current?.getRootState(), key);
  return (
    stack?.routes.findIndex(
      ({ name, state }) => name === route && FIRST_STEPS.has(state?.routes[0]?.name),
    ) ?? -1
  );
}
