import type { ComponentType } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import { onDemand, type OnDemand } from '~/utilities/react/onDemand';
import type { PropsOf } from './frameTypes';
import { screenLoaders } from './screenLoaders';
import type { ScreenComponent, ScreenLoader } from './screenTypes';

const known = new Map<Route, OnDemand<ScreenComponent>>();

type Screen<R extends Route> = Route extends R
  ? ScreenComponent
  : ComponentType<PropsOf<R>> & Pick<ScreenComponent, 'requestData'>;

/**
 * Returns the route's screen, whose code loads on first use. Always returns the same component for
 * a route, because React would otherwise reset the screen.
 */
export function screenFor<R extends Route>(route: R): OnDemand<Screen<R>>;
export function screenFor(route: Route): OnDemand<ScreenComponent> {
  const existing = known.get(route);
  if (existing) return existing;
  const loaders: Partial<Record<Route, ScreenLoader>> = screenLoaders;
  const Screen = onDemand(() => loaders[route]!());
  Screen.displayName = route;
  known.set(route, Screen);
  return Screen;
}
