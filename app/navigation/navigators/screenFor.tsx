import type { Route } from '~/navigation/helpers/Route';
import { onDemand, type OnDemand } from './onDemand';
import { screenLoaders } from './screenLoaders';
import type { ScreenComponent, ScreenLoader } from './screenTypes';

const loadUnbuilt: ScreenLoader = async () =>
  (await import('~/screens/Unbuilt/UnbuiltScreen')).UnbuiltScreen;

const known = new Map<Route, OnDemand<ScreenComponent>>();

/** The route's screen, its code loaded on first use; the same component for the app's life. */
export function screenFor(route: Route): OnDemand<ScreenComponent> {
  const existing = known.get(route);
  if (existing) return existing;
  const Screen = onDemand(screenLoaders[route] ?? loadUnbuilt);
  Screen.displayName = route;
  known.set(route, Screen);
  return Screen;
}
