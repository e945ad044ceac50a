import type { NavigationState, PartialState, Route as StackRoute } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** The innermost focused route: what the user looks at. None while a stack is empty. */
export function getActiveRoute(state: State): StackRoute<string> | undefined {
  const route = state.routes[state.index ?? 0] as
    (StackRoute<string> & { state?: State }) | undefined;
  // A state without a key is only a wish that its navigator has not taken up yet.
  return route?.state?.key ? getActiveRoute(route.state) : route;
}
