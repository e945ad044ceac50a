export interface State {
  index?: number;
  routes: { name: string; key?: string; params?: object; state?: State }[];
}

/**
 * Only what is in front. A navigator that is put back to this keeps those pages as they are drawn,
 * and forgets what has been opened beside and above them.
 */
export function frontOf({ index = 0, routes }: State): State {
  const { name, key, params, state } = routes[index]!;
  return { routes: [{ name, key, params, state: state && frontOf(state) }] };
}

/** Starting anew costs most where the dashboard has to be drawn. */
export const isAtHome = (state: State): boolean =>
  state.routes.some(
    ({ name, state: inner }) => name === 'Home_Dashboard' || (inner && isAtHome(inner)),
  );
