import { CommonActions } from '@react-navigation/native';
import { canNavigateIfScrambled } from './canNavigateIfScrambled';
import { getRefValue } from './getRefValue';
import type { Route } from './Route';

export async function navigateRoot(route: Route, params?: object): Promise<void> {
  const root = await getRefValue('root');
  root?.dispatch(CommonActions.navigate(route, params));
}

/** Waits for the home tabs first, so that a route inside them can be found. */
export async function navigateFromRoot(route: Route, params?: object): Promise<void> {
  await getRefValue('homeOrOnboarding');
  await navigateRoot(route, params);
}

export async function navigate(route: Route, params?: object): Promise<void> {
  if (canNavigateIfScrambled(route)) await navigateFromRoot(route, params);
}

export const navigateHomeStack = navigate;
