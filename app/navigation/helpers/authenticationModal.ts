/*
 * Opens and closes authentication modals from plain functions, without a navigation prop. Each
 * function first waits for a navigator's ref: opening dispatches to the root navigator, while
 * closing removes routes from the nested authentication stack. If the ref yields nothing, no
 * navigation happens.
 */
import { CommonActions } from '@react-navigation/native';
import { getAlertModalParamsUniqueId, type AlertParams } from './alertParams';
import { dismissKeyboard } from './dismissKeyboard';
import { getRefValue } from './getRefValue';
import { removeAnyRoutesFromStack } from './removeAnyRoutesFromStack';
import { Route } from './Route';
import { paramsOf, type ParamsArgument } from './RouteParams';

export async function openAuthenticationModal<R extends Route>(
  route: R,
  ...args: ParamsArgument<R>
): Promise<void> {
  const params = paramsOf(args);
  const root = await getRefValue('root');
  dismissKeyboard();
  root?.dispatch(CommonActions.navigate(route, params));
}

/**
 * The id is derived from the alert's content and overrides any in `params`. To close the alert,
 * pass `closeAuthAlertModal` the id computed from the same content.
 */
export const showAuthenticationAlert = (params: AlertParams): Promise<void> =>
  openAuthenticationModal(Route.AuthenticationModal_Alert, {
    ...params,
    uniqueId: getAlertModalParamsUniqueId(params),
  });

export async function closeAuthAlertModal(uniqueId: string): Promise<void> {
  const navigation = await getRefValue('authenticationModal');
  if (navigation) removeAnyRoutesFromStack(navigation, uniqueId, 'byUniqueId');
}

/** Closes all modals of the route, or only the modal with `key`. */
export async function closeAuthenticationModal(routeName: Route, key?: string): Promise<void> {
  const navigation = await getRefValue('authenticationModal');
  if (!navigation) return;
  // With a key, `routeName` is ignored.
  if (key) removeAnyRoutesFromStack(navigation, key, 'byKey');
  else removeAnyRoutesFromStack(navigation, routeName);
}
