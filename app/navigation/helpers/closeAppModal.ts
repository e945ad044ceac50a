import { CommonActions, StackActions } from '@react-navigation/native';
import { logger } from '~/utilities/logger/logger';
import { getRefValue } from './getRefValue';
import { routeNames } from './removeAnyRoutesFromStack';
import type { Route } from './Route';

/**
 * Closes the topmost modal of a route, even if other modals cover it. With `key`, closes only the
 * modal with that key. Code inside a modal uses `useCloseModal` instead.
 */
export async function closeAppModal(routeName: Route, key?: string): Promise<void> {
  const navigation = await getRefValue('appModal');
  if (!navigation) return;
  const state = navigation.getState();
  const position = state.routes.findLastIndex(
    (route) => route.name === routeName && (!key || route.key === key),
  );
  const context = { routeName, position, routes: routeNames(state) };
  if (position < 0) {
    logger.warn(`closeAppModal: ${routeName} not found in stack`, context);
    return;
  }
  if (position === state.index) {
    // Passes the top screen as the source. Otherwise, `pop` would start from the first screen of
    // the stack, because `navigation` belongs to that screen.
    const source = state.routes[position]!.key;
    navigation.dispatch({ ...StackActions.pop(1), target: state.key, source });
    return;
  }
  logger.info(
    `closeAppModal: ${routeName} found in stack but not on top, resetting stack to remove it`,
    context,
  );
  const routes = state.routes.filter((_, index) => index !== position);
  navigation.dispatch({
    ...CommonActions.reset({ ...state, routes, index: Math.max(0, routes.length - 1) }),
    target: state.key,
  });
}
