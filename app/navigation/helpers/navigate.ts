import { CommonActions } from '@react-navigation/native';
import { canNavigateIfScrambled } from './canNavigateIfScrambled';
import { getRefValue } from './getRefValue';
import { Route } from './Route';
import { paramsOf, type ParamsArgument } from './RouteParams';

export async function navigateRoot<R extends Route>(
  route: R,
  ...args: ParamsArgument<R>
): Promise<void> {
  const params = paramsOf(args);
  const root = await getRefValue('root');
  // With `pop`, the app returns to the open home screen and closes the pages above it. Without
  // `pop`, a second home screen would open on top.
  const options = route === Route.HomeStack_Main ? { pop: true } : undefined;
  root?.dispatch(CommonActions.navigate(route, params, options));
}

/**
 * Waits until the home tabs or onboarding have mounted, because their routes can't be opened
 * before.
 */
export async function navigateFromRoot<R extends Route>(
  route: R,
  ...params: ParamsArgument<R>
): Promise<void> {
  await getRefValue('homeOrOnboarding');
  await navigateRoot(route, ...params);
}

export async function navigate<R extends Route>(
  route: R,
  ...params: ParamsArgument<R>
): Promise<void> {
  if (canNavigateIfScrambled(route)) await navigateFromRoot(route, ...params);
}

export const navigateHomeStack = navigate;
