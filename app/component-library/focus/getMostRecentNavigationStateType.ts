export interface NavigationStateLike {
  type?: string | undefined;
  index?: number | undefined;
  routes?: readonly { state?: NavigationStateLike | undefined }[] | undefined;
}

/**
 * Returns the type of the innermost active navigator, such as `stack` or `tab`. Returns undefined
 * if the state is incomplete.
 */
export function getMostRecentNavigationStateType(
  state: NavigationStateLike | undefined,
): string | undefined {
  if (!state?.routes || state.index === undefined) return undefined;
  const nested = state.routes[state.index]?.state;
  return nested ? getMostRecentNavigationStateType(nested) : state.type;
}
