/*
 * Removes every route that matches a name, key or `uniqueId` from a navigator's state in one
 * reset, keeping the others in order. If nothing matches, it logs a warning and leaves the state
 * alone.
 */
import { CommonActions, type NavigationState } from '@react-navigation/native';
import { logger } from '~/utilities/logger/logger';
import type { AppNavigation } from './navigationRefs';

export type RemovalMode = 'byName' | 'byKey' | 'byUniqueId';

type StackRoute = NavigationState['routes'][number];

const MATCHES: Record<RemovalMode, (route: StackRoute, key: string) => boolean> = {
  byName: (route, key) => route.name === key,
  byKey: (route, key) => route.key === key,
  // Routes without parameters never match, because `undefined` differs from any string key.
  byUniqueId: (route, key) => (route.params as { uniqueId?: string } | undefined)?.uniqueId === key,
};

export const routeNames = (state: NavigationState): string[] =>
  state.routes.map(({ name }) => name);

export function removeAnyRoutesFromStack(
  navigation: AppNavigation,
  key: string,
  mode: RemovalMode = 'byName',
): void {
  const state = navigation.getState();
  const routes = state.routes.filter((route) => !MATCHES[mode](route, key));
  const removed = state.routes.length - routes.length;
  if (removed === 0) {
    logger.warn(`Removing ${key} was a no-op`, { index: state.index, routes: routeNames(state) });
    return;
  }
  // The index moves down by the number removed: with three routes, index 2 and one removal, it
  // becomes 1. `target` directs the reset at the navigator whose state was read.
  navigation.dispatch({
    ...CommonActions.reset({ ...state, routes, index: Math.max(0, state.index - removed) }),
    target: state.key,
  });
}
