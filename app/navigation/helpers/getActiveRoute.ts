import type { NavigationState, PartialState, Route as StackRoute } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/**
 * Returns the innermost focused route, which is the screen that the user sees. Returns undefined
 * while a stack is empty.
 */
export function getActiveRoute(state: State): StackRoute<string> | undefined {
  const route = state.routes[state.index ?? 0] as
    (StackRoute<string> & { state?: State }) | undefined;
  // Ignores a nested state without a key. Its navigator has not applied it yet, so its screens are
  // not visible.
  return route?.state?.key ? getActiveRoute(route.state) : route;
}
