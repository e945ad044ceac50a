export interface State {
  index?: number;
  routes: { name: string; key?: string; params?: object; state?: State }[];
}

/**
 * Returns the state with only the current route of each navigator. Resetting a navigator to this
 * state closes all other pages, but keeps the current one rendered.
 */
export function frontOf({ index = 0, routes }: State): State {
  const { name, key, params, state } = routes[index]!;
  return { routes: [{ name, key, params, state: state && frontOf(state) }] };
}

/**
 * Returns whether the dashboard is open. If the app has started there, the Android tests go back to
 * the dashboard after each screen. A restart would take longer.
 */
export const isAtHome = (state: State): boolean =>
  state.routes.some(
    ({ name, state: inner }) => name === 'Home_Dashboard' || (inner && isAtHome(inner)),
  );
