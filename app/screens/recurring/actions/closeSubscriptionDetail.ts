/*
 * Rebuilds the history of two navigation stacks without the detail routes of one charge. A stack
 * whose ref has no value, or that holds no such route, is left untouched.
 */
import { CommonActions } from '@react-navigation/native';
import { maybeGetRefValue } from '~/navigation/helpers/maybeGetRefValue';
import { Route } from '~/navigation/helpers/Route';

const DETAILS: string[] = [Route.HomeStack_Subscription, Route.AppModal_Subscription];

/** Closes the detail screen of a deleted charge in each stack. Other screens stay open. */
export function closeSubscriptionDetail(subscriptionId: string): void {
  for (const stack of ['appModal', 'homeStack'] as const) {
    const navigation = maybeGetRefValue(stack);
    if (!navigation) continue;
    const state = navigation.getState();
    const routes = state.routes.filter(
      ({ name, params }) =>
        !DETAILS.includes(name) ||
        (params as { subscriptionId: string }).subscriptionId !== subscriptionId,
    );
    if (routes.length === state.routes.length) continue;
    // `index` must fit the shortened list: a list route followed by the detail becomes one route
    // with index 0. `target` addresses the reset to this very stack.
    navigation.dispatch({
      ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
      target: state.key,
    });
  }
}
